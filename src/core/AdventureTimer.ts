import { Component } from '../engine/scene/Component';

/** Owns the adventure's timed callbacks, so that they can be ended together. */
export class AdventureTimer extends Component {}
