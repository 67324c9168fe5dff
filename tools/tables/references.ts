/*
 * Declares which rule the cells of each table column must meet, by combining the small rule makers
 * from the rules module. The check looks up a table's name and then its columns in the references,
 * and calls each rule with the cell as text, all the tables and the row; a rule answers with a
 * problem or with undefined. The shared rules come first because the big table uses them while the
 * module loads. The lists at the end steer the other checks: gaps between ids, absent columns, and
 * texts that need not be numeric.
 */
import type { Row } from '../../src/tables/JsonUtil';
import {
  asLongAs,
  idOf,
  kindAndValues,
  levelsOf,
  listOf,
  optional,
  type Rule,
  samePlaceholders,
  textId,
  valueIn,
} from './rules';

/**
 * These shared rules accept nothing but the id of an existing row, so an empty cell is a problem.
 * Where a column may say "none", the rule is wrapped in optional, as in defaultMenu:
 * optional(recipe).
 */
const facility = idOf('Facilities');
const recipe = idOf('Ware');
const guest = idOf('Guest');
const market = idOf('Market');
/**
 * Looks in the table Chef, despite its name. The chefId of Facilities, goals of kind 21 and
 * rewards of kinds 10 and 13 go through it.
 */
const skin = idOf('Chef');
const treasure = idOf('Treasure');
const gearRank = idOf('AdventureEquipRank');

/** What opens something: a kind of progress and how far. */
const condition = optional(
  kindAndValues(8, { 2: [facility], 3: [facility], 4: [recipe], 5: [market], 6: [guest], 7: [idOf('Task')] }),
);

/** Where a button leads. */
const jump = optional(
  kindAndValues(25, {
    2: [facility],
    4: [guest],
    7: [optional(market)],
    8: [null, recipe],
    16: [facility],
    19: [treasure],
  }),
);

/**
 * The rules stand in the order of the numbers after the kind, and null leaves a number unchecked.
 * In "7-5-1002" the 5 is passed over and 1002 must be a row of Ware. A kind from 1 to 38 that is
 * not listed needs only the numeric form. If a number is absent where a rule expects one, the rule
 * gets "undefined" as the id and reports it.
 */
const goal = kindAndValues(38, {
  2: [facility],
  3: [facility],
  5: [null, guest],
  6: [guest],
  7: [null, recipe],
  8: [recipe],
  10: [market],
  16: [guest],
  21: [facility, skin],
  27: [null, treasure],
  28: [treasure],
});

/**
 * Works like the goals, with kinds up to 300. In "7-0-5|14-11-1" the first item passes, as kind 7
 * has no rule, and the second needs row 11 in AdventureMasters. Kind 16 checks two ids: the gear
 * first, then its rank.
 */
const rewardItem = kindAndValues(300, {
  10: [skin],
  12: [recipe],
  13: [skin],
  14: [idOf('AdventureMasters')],
  15: [gearRank],
  16: [idOf('AdventureEquip'), gearRank],
  21: [gearRank],
  100: [idOf('Food')],
  200: [treasure],
  300: [idOf('AdventureEquip')],
});
/**
 * Stops at the first bad item, so a cell with two bad rewards gives one problem. An empty cell
 * still counts as one item and fails as "not kind-a-b", which is why columns that may be empty
 * wrap this in optional.
 */
const reward = listOf('|', rewardItem);

/** Some columns put a plain number in place of a reward. */
const numberOr =
  (rule: Rule): Rule =>
  (value, tables, row) =>
    Number.isNaN(Number(value)) ? rule(value, tables, row) : undefined;

/**
 * With maxStars 5, a Chef needs the upConsume levels 2 to 5, but a Treasure the levels 1 to 4,
 * since its rule subtracts one.
 */
const stars = (row: Row) => Number(row.maxStars);
/**
 * Takes the number before the first comma: "5,10|20|30" gives 5.
 */
const facilityStars = (row: Row) => Number(String(row.rankValue).split(',')[0]);
/**
 * Takes the last number, whichever separator stands before it: "5,10|20|30" gives 30. Then attId
 * needs the levels 1 to 30, but lvUpConsume only 1 to 29.
 */
const facilityLevels = (row: Row) => Number(String(row.rankValue).split(/[,|]/).at(-1));

/** What the columns of the design tables refer to. */
export const references: Readonly<Record<string, Readonly<Record<string, Rule>>>> = {
  Activity: { openLimit: condition },
  ActivityReward: { reward },
  AdventureEquip: { name: textId, superAttLimit: asLongAs('superAttType') },
  AdventureEquipRank: { name: textId },
  AdventureMasters: { name: textId, desc: textId, openJump: jump },
  AdventureMonster: { attId: valueIn('AdventureMonsterAtt', 'attId') },
  AdventureMonsterGroup: {
    monsterId: listOf('|', idOf('AdventureMonster')),
    monsterWeight: asLongAs('monsterId'),
  },
  AdventurePoint: {
    pointLevel: valueIn('AdventureMonsterAtt', 'attLevel'),
    pointMonsters: listOf('|', idOf('AdventureMonsterGroup')),
    reward,
    adReward: reward,
    idleMonsters: optional(listOf('|', idOf('AdventureMonster'))),
    idleReward: optional(reward),
    idleRewardRandom: asLongAs('idleReward'),
  },
  AdventureRot: { masterId: idOf('AdventureMasters'), shopLevel: idOf('ShopLevel') },
  Arena: { name: textId, dailyReward: listOf(',', reward), weekReward: listOf(',', reward) },
  CatSummary: { maxReward: reward },
  Chef: {
    name: textId,
    facilitieId: facility,
    chefSkill: levelsOf('Att', 1, stars),
    upConsume: levelsOf('Consume', 2, stars),
    starAttId: levelsOf('Att', 1, stars),
    getLimit: condition,
    getJump: jump,
  },
  ChefSummary: { name: textId, levelReward: reward },
  Decoration: { name: textId },
  Event: {
    name: textId,
    desc: textId,
    limit: condition,
    eventTask: listOf('|', idOf('Task')),
    eventReward: reward,
  },
  Facilities: {
    name: textId,
    openLimit: condition,
    openShow: optional(listOf('|', recipe)),
    openConsume: optional(idOf('Consume')),
    lvUpConsume: optional(levelsOf('Consume', 1, (row) => facilityLevels(row) - 1)),
    rankUpConsume: optional(levelsOf('Consume', 1, facilityStars)),
    attId: levelsOf('Att', 1, facilityLevels),
    rankAttId: optional(levelsOf('Att', 0, facilityStars)),
    defaultMenu: optional(recipe),
    chefId: optional(skin),
  },
  // The second shop's materials have no names yet.
  Food: {
    // Depends on a second column of the same row. The comparison is strict, so shopId has to be
    // the number 1 for the name to be looked up.
    name: (value, tables, row) => (row.shopId === 1 ? textId(value, tables, row) : undefined),
    limit: condition,
  },
  Function: { name: textId, madeType: condition },
  GamePass: { name: textId, reward: listOf(',', numberOr(reward)), payReward: numberOr(reward) },
  GameShop: { rewardType: idOf('RewardRank'), rank: asLongAs('skillName') },
  Gift: { name: optional(textId), desc: optional(textId), reward: listOf(',', numberOr(reward)) },
  Guest: {
    name: optional(textId),
    desc: optional(textId),
    limit: condition,
    loveWares: optional(listOf('|', recipe)),
    levelReward: optional(reward),
    badDesc: optional(listOf('|', textId)),
    goodDesc: listOf('|', textId),
    storyId: optional(listOf('|', idOf('GuestStory'))),
  },
  GuestStory: {
    typeValue: listOf('|', textId),
    nextId: optional(listOf('|', idOf('GuestStory'))),
    reward: optional(reward),
  },
  Market: {
    name: textId,
    roleName: textId,
    desc: textId,
    limit: condition,
    levelReward: reward,
  },
  MergePoint: { marketId: market, foodType: listOf('|', idOf('Food')) },
  RewardRank: {
    name: textId,
    jump1: jump,
    jump1Desc: optional(textId),
    jump2: jump,
    jump2Desc: optional(textId),
  },
  ShopLevel: {
    openFacilities: optional(facility),
    openFunction: optional(listOf('|', idOf('Function'))),
    upReward: reward,
  },
  Shopkeeper: { name: textId, skillName: textId, skillDesc: textId },
  Task: { taskValue: goal, desc: textId, taskReward: reward, taskJump: jump },
  TerritoryReward: { rewardValue: reward },
  TerritoryRole: { typeValue: reward },
  Treasure: {
    name: textId,
    desc: textId,
    upConsume: levelsOf('Consume', 1, (row) => stars(row) - 1),
    starAttId: levelsOf('Att', 1, stars),
    getLimit: condition,
    getJump: jump,
  },
  Ware: {
    name: textId,
    desc: textId,
    madeType: facility,
    openLimit: condition,
    makeConsume: listOf(',', (item, tables, row) => idOf('Food')(item.split('|')[0], tables, row)),
  },
  WareSummary: { name: textId, levelReward: reward },
  language: { tw: samePlaceholders, en: samePlaceholders },
};

/** Ladders: a step without the one before it is never reached. The adventure's three runs start at 1, 10001 and 20001. */
export const ladders: readonly string[] = [
  'AdventureBoxLevel',
  'AdventureDraw',
  'AdventureIdleUp',
  'AdventureLevel',
  'AdventurePoint',
  'AttractLevel',
  'CatSummary',
  'ChefSummary',
  'Consume',
  'GamePass',
  'Godown',
  'ShopLevel',
  'ShopkeeperLevel',
  'WareSummary',
];

/** Columns that some rows leave out. */
export const optionalColumns: Readonly<Record<string, readonly string[]>> = {
  Gift: ['giftAtt1', 'giftAtt2'],
  language: ['tw', 'en'],
};

/** Columns of words. All other texts hold numbers and what stands between them. */
export const words: Readonly<Record<string, readonly string[]>> = {
  AdventureMasters: ['spineName', 'attName', 'uiIdle'],
  Chef: ['spineName'],
  Event: ['pngRes'],
  Guest: ['walkValue'],
  GuestStory: ['guestAnimation', 'showSpine', 'masterAnimation'],
  Shopkeeper: ['spineName'],
  UserName: ['ch', 'tw'],
  language: ['chs', 'tw', 'en'],
};
