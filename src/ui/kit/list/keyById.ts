/** A row's own id where it has one, else its place. */
export function keyById(row: unknown, index: number): string {
  const { id, uniqueId } = (row ?? {}) as { id?: unknown; uniqueId?: unknown };
  return String(uniqueId ?? id ?? index);
}
