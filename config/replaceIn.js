/**
 * Changes a generated file. Throws if Expo's template no longer has the place, since the change
 * would otherwise be missing silently.
 */
function replaceIn(file, pattern, replacement) {
  if (!pattern.test(file.contents)) throw new Error(`${file.path} has no ${pattern} to change.`);
  file.contents = file.contents.replace(pattern, replacement);
}

module.exports = { replaceIn };
