/** How long the page that played before may take to save; one that the browser has frozen never answers. */
const patience = 2000;

/**
 * Makes this page the only one that plays: the page that played before saves and leaves first.
 * `leave` does the same for this one when its time has come.
 */
export async function playHere(leave: () => Promise<void>): Promise<void> {
  // Absent on pages without encryption.
  const { locks } = navigator;
  if (!locks) return;
  const name = `playing ${location.pathname}`;
  const channel = new BroadcastChannel(name);
  channel.postMessage('Another page wants to play');
  const left = new Promise<void>((resolve) => {
    channel.onmessage = () => resolve(leave());
  });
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
}
