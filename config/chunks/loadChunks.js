/**
 * Implements `import()` in a browser export, with the chunk table that `withWebChunks.js` writes.
 * Expo's loader fetches each file once, and again after a failure.
 */
module.exports = async function importLazily(id, expoPaths) {
  const table = globalThis.__chunks;
  const files = table ? table.needs[id].map(index => table.files[index]) : [expoPaths?.[id]];
  await Promise.all(files.filter(Boolean).map(file => globalThis.__loadBundleAsync(file)));
  return require.importAll(id);
};
