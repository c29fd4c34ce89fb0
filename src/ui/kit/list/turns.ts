/** Who waits for a request name; the first one has its turn. */
const queues = new Map<string, (() => void)[]>();

/**
 * Of two requests with one name the newer ends the older, whose answer never comes. So lists that
 * send the same request take turns. The returned function gives the turn, or the place, back.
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
