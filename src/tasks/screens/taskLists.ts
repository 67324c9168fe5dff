/** The lists of the task screen, by the numbers with which it is opened. */
export enum TaskList {
  Daily = 1,
  Main = 2,
  Achievement = 3,
}
