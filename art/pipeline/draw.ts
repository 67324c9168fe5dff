/*
 * Waits for the drawn parts and saves them under the first command-line argument.
 */
import { drawnParts } from './drawn';
import { saveStep } from './step';

saveStep(process.argv[2], await drawnParts());
