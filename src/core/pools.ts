import type { Node } from '../engine/scene/Node';
import { BundleManager } from './BundleManager';
import { ObjectPoolMgr } from './ObjectPoolMgr';

const pools = ObjectPoolMgr.getInstance();

export const isOpen = (name: string): boolean => pools.getPoolSize(name) >= 0;

/** Sees to it that the pool of this name exists: its prefab loads at the first use. */
export async function openPool(bundle: string, name: string, prefill = 4): Promise<void> {
  if (!isOpen(name)) {
    pools.createObjectPool(name, await BundleManager.loadPrefab(bundle, name), prefill);
  }
}

/** A node of a pool that is open. */
export function takeNode(name: string): Node {
  return pools.getObject(name)!;
}

export function giveBack(name: string, node: Node): void {
  pools.putObject(name, node);
}
