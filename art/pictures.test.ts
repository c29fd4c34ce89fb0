import { readFileSync, statSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import sharp from 'sharp';
import { pictures } from './pictures/index.ts';

const source = join(__dirname, '../src');
const registry = (name: string) =>
  readFileSync(join(source, `ui/kit/registries/${name}.ts`), 'utf8');
const entries = (text: string) =>
  [...text.matchAll(/^\s*(\S+): require\('@\/assets\/(.+)'\)/gm)].map(([, key, path]) => ({
    key: key.replace(/^['"]|['"]$/g, ''),
    path,
  }));
const formats: Record<string, string> = { '.png': 'png', '.jpg': 'jpeg', '.gif': 'gif' };

it('gives each team the emblem with its own letters', () => {
  const teams = entries(registry('teamLogos')).filter(({ path }) => !path.startsWith('sports'));
  expect(teams.length).toBeGreaterThan(200);
  const strays = teams.filter(
    ({ key, path }) => basename(path, extname(path)) !== key.replace("'", ''),
  );
  expect(strays).toEqual([]);
});

it('ships each picture in the format of its extension and at its declared size', async () => {
  const shipped = await Promise.all(
    pictures.map(async ({ path }) => {
      const { format, width, height, pageHeight } = await sharp(
        join(source, 'assets', path),
      ).metadata();
      return { path, format, width, height: pageHeight ?? height };
    }),
  );
  expect(shipped).toEqual(
    pictures.map(({ path, width, height }) => ({
      path,
      format: formats[extname(path)],
      width,
      height,
    })),
  );
});

it('has no two paths that map to the same Android resource name', () => {
  const resources = pictures.map(({ path }) =>
    path.slice(0, -extname(path).length).toLowerCase().replaceAll('/', '_').replace(/\W/g, ''),
  );
  const twice = resources.filter((name, i) => resources.indexOf(name) !== i);
  expect(twice).toEqual([]);
});

it('keeps all pictures together under 8 MB', () => {
  const total = pictures.reduce(
    (sum, { path }) => sum + statSync(join(source, 'assets', path)).size,
    0,
  );
  expect(total).toBeLessThan(8 * 1024 * 1024);
});
