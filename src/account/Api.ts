import { Entity } from '../engine/services/entities/Entity';

/** Reads and writes the saved game. */
export class Api extends Entity {}
