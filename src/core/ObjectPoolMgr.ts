import type { Node } from '../engine/scene/Node';
import { instantiate, type Prefab } from '../engine/scene/prefab/Prefab';

/** Named pools of nodes that come and go many times a minute. A pool keeps every node given back to it. */
export class ObjectPoolMgr {
  private static instance: ObjectPoolMgr | undefined;

  static getInstance(): ObjectPoolMgr {
    ObjectPoolMgr.instance ??= new ObjectPoolMgr();
    return ObjectPoolMgr.instance;
  }

  private readonly objectPools = new Map<string, Node[]>();
  private readonly objectPoolPrefabs = new Map<string, Prefab>();

  /** The first call for a name makes its pool; later ones change nothing. */
  createObjectPool(name: string, prefab: Prefab, prefillCount: number): void {
    if (this.objectPools.has(name)) return;
    this.objectPools.set(
      name,
      Array.from({ length: prefillCount }, () => instantiate(prefab)),
    );
    this.objectPoolPrefabs.set(name, prefab);
  }

  /** The number of idle nodes, or -1 without a pool of this name. */
  getPoolSize(name: string): number {
    return this.objectPools.get(name)?.length ?? -1;
  }

  /** An active node without a parent; a new one when none is idle. */
  getObject(name: string): Node | null {
    const pool = this.objectPools.get(name);
    if (!pool) return null;
    const node = pool.pop() ?? instantiate(this.objectPoolPrefabs.get(name)!);
    node.active = true;
    return node;
  }

  /** Takes the node out of its parent and keeps it. */
  putObject(name: string, node: Node | null): void {
    const pool = this.objectPools.get(name);
    // A node given back twice would be handed out to two users at a time.
    if (!pool || !node?.isValid || pool.includes(node)) return;
    node.active = false;
    node.removeFromParent();
    pool.push(node);
  }
}
