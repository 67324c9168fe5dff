/** How long the page that played before may take to save; one that the browser has frozen never answers. */
const patience = 2000;

/**
 * Makes this page the only one that plays: the page that played before saves and leaves first.
 * `leave` does the same for this one when its time has come, which may be at once: of pages that are opened
 * together, the last in the queue plays.
 */
export async function playHere(leave: () => Promise<void>): Promise<void> {
  // Absent on pages without encryption.
  const { locks } = navigator;
  if (!locks) return;
  const name = `playing ${location.pathname}`;
  const channel = new BroadcastChannel(name);
  channel.postMessage('Another page wants to play');
  let isMine = false;
  let goes = () => {};
  const left = new Promise<void>((resolve) => {
    goes = () => resolve(leave());
  });
  channel.onmessage = () => isMine && goes();
  const hold = (options: LockOptions) =>
    new Promise<void>((resolve, reject) => {
      const held = locks.request(name, options, () => {
        resolve();
        return left;
      });
      // A page whose lock is taken away hears of it from its store.
      held.catch(reject);
    });
  await hold({ signal: AbortSignal.timeout(patience) }).catch(() => hold({ steal: true }));
  isMine = true;
  const { pending = [] } = await locks.query();
  if (pending.some((lock) => lock.name === name)) goes();
}
