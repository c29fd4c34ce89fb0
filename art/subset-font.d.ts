/**
 * Types the package's default export, accepting just the two options listed.
 */
declare module 'subset-font' {
  type Options = { preserveNameIds?: number[]; keepFeatures?: string[] };
  export default function subsetFont(
    font: Buffer,
    text: string,
    options?: Options,
  ): Promise<Buffer>;
}
