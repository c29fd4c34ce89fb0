/** The callers queued for each request name. The first one is running. */
const queues = new Map<string, (() => void)[]>();

/**
 * A request cancels an older one of the same name, whose response then never arrives. So callers of
 * the same request queue here. The returned function ends the turn or leaves the queue.
 */
export function takeTurn(name: string, begin: () => void): () => void {
  const queue = queues.get(name) ?? [];
  queues.set(name, queue);
  queue.push(begin);
  if (queue.length === 1) begin();

  return () => {
    const place = queue.indexOf(begin);
    if (place < 0) return;
    queue.splice(place, 1);
    if (place === 0) queue[0]?.();
    if (!queue.length) queues.delete(name);
  };
}
