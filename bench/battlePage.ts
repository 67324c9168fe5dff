/*
 * Plays a stage with a crowd of monsters and measures the script time of its frames. It starts a
 * late game, loads the stage, adds the monsters by hand and lets the fight run in before anything
 * is measured. The loop steps the scene tree and draws by itself, so game time advances by a
 * sixtieth of a second a frame, however long the frame takes.
 */
import { lateGame } from '../src/account/testing/lateGame';
import { laneMonster } from '../src/adventure/monsters/newMonster';
import { AdventurePve } from '../src/adventure/stages/AdventurePve';
import { services } from '../src/core/services';
import { tree } from '../src/engine/scene/SceneTree';
import { startGame } from '../test/browser/gamePage';
import { openScreen } from './screens';
import { countCalls, rest } from './streetPage';

const monsters = 60;
const seconds = 20;

export interface Fight {
  monsters: number;
  drawCalls: number;
  /** Milliseconds of script of each frame. */
  frames: number[];
}

/** The last stage of the mine at full speed, with a crowd that the hero is too weak to thin out. */
export async function measure(): Promise<Fight> {
  const screen = await openScreen();
  await startGame(() => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520, isAdventGuideFinish: true });
    map.adventureInfo.pve_kuangdongPointId = 10_070;
    return map;
  });
  const stage = AdventurePve.create();
  stage.refreshkuangdongModel();
  await stage.load(services.gui.ui.node);
  const { model, view } = stage;
  model.pointSpeed = 4;
  // So much health on both sides keeps the hero and the added monsters alive through the whole
  // run, so that the load stays steady.
  Object.assign(model, { realHp: 1e12, base_hp: 1e12 });
  for (let i = 0; i < monsters; i++) {
    const monster = laneMonster(stage, model.monsterGroupCfgs[0]);
    Object.assign(monster.MonsterModel, { realHp: 1e12, base_hp: 1e12 });
    // Deals the monsters out to three lanes in turn, 20 to each.
    monster.MonsterModel.movePath = model.monsterPaths.rootPath[i % 3];
    model.monstersArray.push(monster);
    model.monstersEnableArray.push(monster);
    monster.load(view.monsterRoot);
  }
  const step = () => {
    tree.step(1 / 60);
    screen.draw();
  };
  // Ten seconds of game time go by unmeasured. The wait after every 60 frames lets timers and
  // finished loads have their turn, which a plain loop would hold up.
  for (let i = 0; i < 600; i++) {
    step();
    if (i % 60 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  const gl = screen.canvas.getContext('webgl2')!;
  const drawCalls = countCalls(gl, step);
  rest(gl);
  // 20 × 60 = 1200 frames without a wait between them, so other tasks of the page cannot fall
  // inside the run.
  const frames = Array.from({ length: seconds * 60 }, () => {
    const start = performance.now();
    step();
    return performance.now() - start;
  });
  // Counted at the end from the scene itself, so the number tells what was really there, not what
  // was asked for.
  return { monsters: view.monsterRoot.children.length, drawCalls, frames };
}
