/*
 * Plays the guide overlay in a running headless game, with taps and passing time instead of direct
 * calls to GuideView. The tests share one game, so each hook and test has to leave it fit for the
 * next: the overlay closed, added nodes destroyed, mocks restored. Waiting times are chosen
 * against the overlay's own clocks, such as the speed of writing, the fade and the second of
 * patience for a lost control.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { fingertip } from '../../core/looks/PointingHand';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/scene/ui/Button';
import { Label } from '../../engine/scene/ui/Label';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { LangData } from '../../tables/LangData';

let game: Headless;
beforeAll(async () => {
  game = await startGame();
  // The opening must not speak in between.
  await game.until(() => shown('talkNode'), 'the first words');
});
// Several tests set a guide step of their own, and the step decides which tip shows, so it is put
// back before each one.
beforeEach(async () => {
  guide.close();
  smc.account.AccountModel.guideStep = 12;
  await game.run(0.1);
});

const lineText = () => textOf('talkLabel')!;
const say = (text: number) => new talkData(AvatarSpineType.pet, text, AvatarFaceType.idle);

it('writes a line letter by letter; a tap completes it, the next one goes on', async () => {
  const heard: string[] = [];
  const masks: boolean[] = [];
  services.message.on(GameEvent.GuideNext, () => heard.push(String(shown('GuideView')?.name)));
  // Listening starts before the talk opens, since the overlay sends its first mask event as it is
  // added.
  services.message.on(GameEvent.RefreshGuideMask, (_, isShown) => masks.push(isShown));
  guide.talk(say(810202), say(810204));
  await game.run(0.4);
  const begun = lineText();
  expect(begun).toMatch(/^咳咳/);
  await game.tap(shown('talkNode')!);
  const whole = lineText();
  expect(whole.length).toBeGreaterThan(begun.length);
  await game.run(1);
  // A second later the line is unchanged: the tap only completed it and did not go on to the next.
  expect(lineText()).toBe(whole);

  await game.tap(shown('talkNode')!);
  await game.run(3);
  expect(lineText()).toMatch(/干活！$/);
  expect(heard).toEqual([]);
  await game.tap(shown('talkNode')!);
  // The listener runs inside the event. No overlay is found by then, so the name is undefined,
  // which String turns into this word.
  expect(heard, 'the overlay has left before the lesson goes on').toEqual(['undefined']);
  // False comes from onAdded, true from btn_next after the last line.
  expect(masks).toEqual([false, true]);
});

it('lets the hero show a feeling once, and the pet keep hers', async () => {
  const { avatar, pet } = AvatarSpineType;
  guide.talk(
    new talkData(avatar, 810202, AvatarFaceType.angry),
    new talkData(pet, 810204, AvatarFaceType.angry),
  );
  // Half a second is still within the feeling; by 2.5 seconds the queued idle has taken over.
  await game.run(0.5);
  const animation = (name: string) => shown(name)!.getComponent(Skeleton)!.current();
  expect(animation('spineAvatar')).toBe('anger');
  await game.run(2);
  expect(animation('spineAvatar')).toBe('idle');
  await game.tap(shown('talkNode')!);
  // Two taps reach the pet's line either way: if the first line is still being written they
  // complete it and go on, otherwise they go on and complete the second.
  await game.tap(shown('talkNode')!);
  await game.run(3);
  // For the same face the hero plays 'anger' and the pet 'angry', a difference that showFace
  // settles.
  expect(animation('spineOther')).toBe('angry');
});

it('lets touches through to the control alone, wherever it moves, and gives way when it is gone', async () => {
  const taps: string[] = [];
  const control = (name: string, x: number) => {
    const node = new Node(name);
    node.setSize(100, 100);
    node.setPosition(x, 0);
    node.addComponent(Button).onClick = () => taps.push(name);
    return services.gui.game.addChild(node);
  };
  // Below the main screen lies the street; its touches are those that count.
  const [right, wrong] = [control('right', 0), control('wrong', 200)];
  // The hole spans x -50 to 50, while the wrong button spans 150 to 250 and stays under the dark.
  guide.point(right, 100, 100);
  await game.run(0.1);
  await game.tap(wrong);
  await game.tap(right);
  expect(taps).toEqual(['right']);

  right.x = -150;
  await game.run(0.1);
  // The hole has followed the control to x -150, so its old place is dark again.
  await game.tapAt(0, 0);
  await game.tap(right);
  expect(taps).toEqual(['right', 'right']);

  right.destroy();
  // Longer than the one second for which a hole outlives its control. The taps into the dark so
  // far are too few to close the lesson by themselves.
  await game.run(1.2);
  await game.tap(wrong);
  expect(taps.at(-1)).toBe('wrong');
  wrong.destroy();
});

// The first tap completes the line, the second ends the talk and opens the hole, and thirteen more
// follow at the same spot. At y 0 they go through the hole to the control. At y 400 they hit the
// dark, yet the lesson stays although ten knocks would end it: knock ignores a run of taps that
// began on the dialogue.
it.each([
  [0, 'where he is led'],
  [400, 'elsewhere'],
])('is there for who taps on from its last line at %i, %s, and lets go of who tries in vain', async (y) => {
  let taps = 0;
  const control = services.gui.game.addChild(new Node('control'));
  control.setSize(100, 100);
  control.addComponent(Button).onClick = () => taps++;
  guide.talk(say(810202));
  await game.run(0.1);
  const pointOn = () => guide.point(control, 100, 100);
  services.message.on(GameEvent.GuideNext, pointOn);
  for (let tap = 0; tap < 15; tap++) await game.tapAt(0, y);
  services.message.off(GameEvent.GuideNext, pointOn);
  expect([taps > 0, !!shown('GuideView')]).toEqual([y === 0, true]);
  // These taps land at a new place beside the hole and count as knocks; the tenth lets the lesson
  // go.
  for (let tap = 0; tap < 10; tap++) await game.tapAt(200, 200);
  expect(shown('GuideView')).toBeNull();
  control.destroy();
});

it('points at the street only once the player has closed what lies over it', async () => {
  services.gui.open(UIID.WarehouseView, false);
  await game.until(() => shown('WarehouseView'));
  guide.point(services.gui.game, 100, 100);
  await game.run(1);
  expect(shown('GuideView')).toBeNull();
  services.gui.remove(UIID.WarehouseView);
  await game.run(1);
  expect(shown('ring')).not.toBeNull();
});

it('leaves the light to a reward that opens over it', async () => {
  guide.point(services.gui.game, 100, 100);
  await game.run(0.5);
  // The node is kept, because the same overlay has to come back once the reward is closed, not a
  // new one.
  const lesson = shown('GuideView')!;
  const reward = [new CommonRewardData(DropType.gold, 0, 1)];
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
  await game.run(1);
  expect(lesson.opacity).toBe(0);
  services.gui.remove(UIID.CommonRewardGetView);
  await game.run(0.5);
  expect(lesson.opacity).toBe(1);
});

// The first two places leave room for the hand at the control's right. At 340, with a design width
// of 750, the hand would need x 425 but may go no further than 335, so it points from below.
it.each([-306, -48, 340])(
  'says and shows what to do beside the hole and within the screen, at x %i',
  async (x) => {
    const control = services.gui.game.addChild(new Node('control'));
    control.setPosition(x, 0);
    // This step has an entry in tips; without one the board would stay hidden.
    smc.account.AccountModel.guideStep = Step.stoppedBelt;
    guide.point(control, 70, 70);
    await game.run(0.1);
    const tip = shown('tipsNode')!;
    expect(Math.abs(tip.x) + tip.width / 2).toBeLessThanOrEqual(375);
    // Half of both heights is where board and hole would touch. The overlay adds at least 36 to
    // that.
    expect(Math.abs(tip.y)).toBeGreaterThan((tip.height + 70) / 2);
    const finger = shown('finger')!.toWorld(fingertip.x, fingertip.y);
    // 35 is half the control's side, so the larger of the two distances tells whether the
    // fingertip is outside the square.
    expect(Math.max(Math.abs(finger.x - x), Math.abs(finger.y)), 'off what is pointed at').toBeGreaterThan(
      35,
    );
    control.destroy();
  },
);

// Measures what the board leaves free around its text. The board is the text's height plus 40, but
// at least 110, so the margin must hold for one line as for three.
it('gives a tip of three lines a higher board', async () => {
  const control = services.gui.game.addChild(new Node('control'));
  const boardOf = async (text: string) => {
    // The mock sits on the prototype and must be in place before the overlay opens, as it looks up
    // its tip on start.
    vi.spyOn(LangData.prototype, 'getDesc').mockReturnValue(text);
    smc.account.AccountModel.guideStep = Step.heroLevel;
    guide.point(control, 70, 70);
    await game.run(0.1);
    const tip = shown('tipsNode')!;
    const margin = tip.height - tip.getComponentInChildren(Label)!.node.height;
    guide.close();
    await game.run(0.1);
    return margin;
  };
  expect(await boardOf('Grow stronger and go after them!')).toBeGreaterThan(30);
  expect(
    await boardOf('They have run off with XiuXiu! Grow stronger and go after them! '.repeat(2)),
  ).toBeGreaterThan(30);
  vi.restoreAllMocks();
  control.destroy();
});
