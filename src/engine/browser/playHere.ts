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
  let isMine = false;
  let goes = () => {};
  const left = new Promise<void>((resolve) => {
    goes = () => resolve(leave());
  });
  const hold = (options: LockOptions) =>
    new Promise<void>((resolve, reject) => {
      const held = locks.request(name, options, () => {
        isMine = true;
        resolve();
        return left;
      });
      held.catch((error) => {
        reject(error);
        // A page that was frozen wakes up and finds its lock taken away.
        if (isMine) goes();
      });
    });
  const channel = new BroadcastChannel(name);
  const announce = async () => {
    // Whoever hears it finds this page in the queue.
    await locks.query();
    channel.postMessage('Another page wants to play');
  };
  const patient = hold({ signal: AbortSignal.timeout(patience) });
  await Promise.all([patient.catch(() => hold({ steal: true })), announce()]);
  const makeWay = async () => {
    const { pending = [] } = await locks.query();
    if (pending.some((lock) => lock.name === name)) goes();
  };
  channel.onmessage = makeWay;
  await makeWay();
}
