/*
 * Takes a player's entity from the login to the running game. An entity that holds both components
 * of the filter enters the system, and load reads its saved game, hands it to the model, starts
 * the model and drops the marker component. LoginSuccess goes out only after that, so its
 * listeners find the loaded game. The game's own start and then the arena's opponents follow, and
 * load doesn't wait for either.
 */
import { GameEvent } from '../core/GameEvent';
import { breathe } from '../core/nextTick';
import { services } from '../core/services';
import type { Entity } from '../engine/services/entities/Entity';
import { System } from '../engine/services/entities/Systems';
import { AccountModelComp } from './AccountModelComp';
import { AccountNetDataComp } from './AccountNetDataComp';
import { forgetBrokenLesson } from './lessons';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';
import type { Robots } from './save/arena';
import { isRecord } from './save/Repair';
import { resumeLevelUp } from './shopLevel';
import { smc } from './smc';
import { showUntakenRewards } from './untakenRewards';

const localUser = 10088;
const robotsItem = 'robot';

/** Loads the saved game and starts to play it. */
export class AccountNetDataSystem extends System {
  readonly filter = [AccountNetDataComp, AccountModelComp];

  override entityEnter(entity: Entity): void {
    // The system doesn't wait for the load, so a failure in it has to be caught here.
    load(entity).catch(console.error);
  }
}

async function load(entity: Entity): Promise<void> {
  const model = entity.get(AccountModelComp)!;
  // The user is set before reqLogin, which reads the saved game from this storage.
  services.storage.setUser(String(localUser));
  services.storage.set('account', localUser);
  const map = await smc.api.reqLogin();
  await breathe();
  services.audio.load();
  model.map = map;
  model.start();
  entity.remove(AccountNetDataComp);
  // The page may never come back from the background.
  services.message.on('app-left', () => smc.api.saveGame(model.map), model);
  services.message.dispatchEvent(GameEvent.LoginSuccess);
  showUntakenRewards(map);
  startGame(model)
    .catch(console.error)
    .then(breathe)
    .then(() => loadRobots(model));
  // Runs as soon as startGame reaches its first await, so neither the started game nor the
  // opponents can be counted on here.
  SdkMgr.setSuperProperties({
    totalPower: neighbours.adventure.getTotalPower(),
    gold: model.gold,
    registTime: map.registTime,
    shopLevel: model.shopLevel,
  });
}

async function startGame(model: AccountModelComp): Promise<void> {
  forgetBrokenLesson(model);
  await neighbours.game.startGame();
  resumeLevelUp(model);
}

/** The arena's opponents stay the same from the first start on. */
async function loadRobots(model: AccountModelComp): Promise<void> {
  model.robots = readRobots(services.storage.get(robotsItem));
  if (model.robots) return;
  model.robots = neighbours.adventure.initRobots();
  await breathe();
  if (model.robots) services.storage.set(robotsItem, model.robots);
}

function readRobots(text: string | null): Robots | null {
  if (!text) return null;
  try {
    const read: unknown = JSON.parse(text);
    if (isRecord(read) && Array.isArray(read.robots)) return read as unknown as Robots;
  } catch (error) {
    console.error('The opponents can not be read', error);
  }
  // Also reached by text that parses but has no list of robots, not only by broken JSON.
  services.storage.keepAside(robotsItem);
  return null;
}
