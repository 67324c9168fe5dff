/** Who speaks a line of the guide. */
export enum AvatarSpineType {
  avatar = 1,
  pet = 2,
  ghost = 3,
  chef = 4,
  /** A guest, the girl with the goldfish. */
  jinyu = 5,
}

/** The animation that the speaking figure plays. */
export enum AvatarFaceType {
  idle = 'idle',
  fear = 'fear',
  shock = 'shock',
  angry = 'anger',
  expectation = 'expectation',
  cry = 'cry',
}

/** One line of the guide. */
export class talkData {
  constructor(
    readonly avatarType: AvatarSpineType,
    /** Id of the text in LangData. */
    readonly talk = 0,
    readonly faceName: AvatarFaceType | '' = '',
  ) {}
}
