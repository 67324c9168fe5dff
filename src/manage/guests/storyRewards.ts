import { SaveGuestStoryData } from '../../account/save/restaurant';

/** The last story has an ending for each of three answers; the others have one. */
const lastStory = 2;
const endings = 3;

export function hasMoreToPay(saved: readonly SaveGuestStoryData[], storyId: number, index: number): boolean {
  const record = saved.find((story) => story.storyId === storyId);
  return !record || (index === lastStory && record.rewardGetId.length < endings);
}

/** Notes that this ending was reached; false when it has paid before. */
export function claimEnding(
  saved: SaveGuestStoryData[],
  storyId: number,
  index: number,
  ending: number,
): boolean {
  const record = saved.find((story) => story.storyId === storyId);
  if (!record) {
    saved.push(new SaveGuestStoryData(storyId, [ending]));
    return true;
  }
  if (index !== lastStory || record.rewardGetId.includes(ending)) return false;
  record.rewardGetId.push(ending);
  return true;
}
