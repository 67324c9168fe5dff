interface Known<K, V> {
  get(key: K): Promise<V> | undefined;
  set(key: K, coming: Promise<V>): unknown;
  delete(key: K): unknown;
}

/** Whoever wants what is on its way, or has come, shares it; what failed is asked for again. */
export function askOnce<K, V>(known: Known<K, V>, key: K, ask: () => Promise<V>): Promise<V> {
  let coming = known.get(key);
  if (!coming) {
    coming = ask();
    known.set(key, coming);
    coming.catch(() => known.delete(key));
  }
  return coming;
}
