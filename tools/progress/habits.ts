import type { Node } from '../../src/engine/scene/Node';
import { shown } from '../../test/playGame';
import { isAdvert, screenOf, textIn } from './sight';

/** What leaves a screen. */
export const isExit = ({ name }: Node): boolean =>
  /^(btn_?close|beside|mask|btnBack|cancelBtn|btnCancle|btn_end|btn_back|closeBtn|btn_get|btn_next)$/i.test(
    name,
  );

/** Buttons that bring nothing, or lead back to the begin. */
const pointless = new RegExp(
  [
    'pause|restart|refresh|quit|reduce|callBack|sell|jump|choose$',
    'upload|download|language|music|sound|shake|GM',
    'tips|help|(?<!^btn)info|btnOdds|head|frame|name|milestone',
    '^nav|^tab|Tab\\d|dayNav|arrow|last|warehouse|CardHunt|btnUp$|btnShop$',
    'CopperNode|GoldNode|powerNode|silver|super|AddTool|btnAdd$',
  ].join('|'),
  'i',
);
export const isPointless = (node: Node): boolean =>
  isUselessFood(node) ||
  isExtravagant(node) ||
  isTooEarly(node) ||
  (pointless.test(node.name) && !isAdvert(node));

/** Gold is rare: it goes into pots, and into room for food. */
const isExtravagant = ({ name, parent }: Node): boolean =>
  name === 'btnJewl' || (name === 'btnBuy' && parent?.name === 'offer' && !/锅|包裹/.test(textIn(parent)));

/** A full box of hearts pays more, but some tasks can't wait. */
const isTooEarly = (node: Node): boolean =>
  node.name === 'btnGet' &&
  screenOf(node) === 'HeartBoxView' &&
  !shown('boxFull') &&
  !/好评能量|道菜谱升到/.test(textIn(shown('taskNode') ?? node));

/** The ice box is small: a player buys what is marked as urgent, and else only what has nearly run out. */
function isUselessFood(node: Node): boolean {
  if (node.name !== 'restockItem') return false;
  const text = textIn(node);
  return !text.includes('急需') && (text.includes('不需要') || Number(/库存: *(\d+)/.exec(text)?.[1]) > 5);
}

/** What is worth tapping again and again. */
const repeated: [RegExp, number][] = [
  [/^(btnRaise|btn_AdGet|yes)$/, 40],
  [/^(btnUplevel|btnOne|btnStart|btn_star|singleDraw|mutipulDraw)$/, 5],
];
export const timesOf = ({ name }: Node): number => repeated.find(([pattern]) => pattern.test(name))?.[1] ?? 1;

/** What brings something each time, or shows whether it would. */
export const bearsRepeating = ({ name }: Node): boolean =>
  /Draw$|^btn_?(Level|Up|Raise|Unlock|One|Start|Star|Buy|Study|Challenge|Get|AdGet|Free|Draw|Go$|Change$|Lanke|Box)|^(use|sell|get)Btn|[iI]tem$|task|Poor$|card$/i.test(
    name,
  );

/** What ends a choice comes after the choosing. */
export const endsChoice = ({ name }: Node): boolean => /btnStudy|btnBuy|btnGo$/.test(name);

/** What belongs together: who has taken the one goes on with the other. */
export const follows: Readonly<Record<string, string>> = {
  // A player who chooses little can pay for it.
  restockItem: 'btnBuy',
};

/** Screens on which a player has his hands full or only looks on, until a result shows. */
export const isBusy = (screen: string, buttons: readonly Node[]): boolean =>
  /^(CompoundView|AdventurePve)$/.test(screen) &&
  !buttons.some(({ name }) => /^(btn_end|btn_?get|btn_?close)$/i.test(name));
