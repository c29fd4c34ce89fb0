/** The default `keyExtractor`: the row's `uniqueId` or `id`, else its index. */
export function keyById(row: unknown, index: number): string {
  const { id, uniqueId } = (row ?? {}) as { id?: unknown; uniqueId?: unknown };
  return String(uniqueId ?? id ?? index);
}
