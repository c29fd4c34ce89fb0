/** The `getItemLayout` of a list whose rows all have the same height. */
export function getFixedRowLayout(rowHeight: number, rowMarginBottom?: unknown) {
  const length = rowHeight + (typeof rowMarginBottom === 'number' ? rowMarginBottom : 0);
  return (_rows: unknown, index: number) => ({ length, offset: length * index, index });
}
