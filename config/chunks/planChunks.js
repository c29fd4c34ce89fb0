/**
 * Decides which file each lazily loaded module goes into.
 *
 * @param {Map<string, string[]>} needs For each target of an `import()`, the paths of the modules
 *   that it needs beyond the entry bundle, itself included.
 * @param {Record<string, string[]>} stages Named groups of targets, in the order in which they load.
 * @returns {Map<string, string>} The name of each module's chunk.
 */
function planChunks(needs, stages) {
  const chunkOf = new Map();
  for (const [stage, targets] of Object.entries(stages)) {
    for (const file of targets.flatMap(target => needs.get(target) ?? [])) {
      if (!chunkOf.has(file)) chunkOf.set(file, stage);
    }
  }
  const users = new Map();
  for (const [target, files] of needs) {
    for (const file of files) users.set(file, [...(users.get(file) ?? []), target]);
  }
  for (const [file, targets] of users) {
    if (chunkOf.has(file)) continue;
    chunkOf.set(file, targets.length === 1 ? ownChunk(targets[0]) : sharedChunk(file));
  }
  return chunkOf;
}

const packageOf = file => file.match(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1];
const toName = text => text.replace(/^src\/|^@/, '').replace(/\W+/g, '-');

const ownChunk = target => toName(packageOf(target) ?? target.replace(/\.\w+$/, ''));

/** Shared modules are grouped by package or folder, since those tend to be used together. */
const sharedChunk = file =>
  `shared-${toName(packageOf(file) ?? file.split('/').slice(0, -1).slice(0, 3).join('/'))}`;

module.exports = { planChunks };
