import { File, Published } from '../core/http';
import { found } from '../core/problem';
import { route } from '../core/router';
import { appConfig, carousel, emojis } from '../data/appConfig';
import { badgeOf, pictureOf } from '../pictures/gallery';
import type { World } from '../world/world';

const png = (content: Buffer | undefined) => new File('image/png', found(content, '图片不存在'));

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges objects recursively and replaces everything else. Null deletes a field. */
function overlay<T>(base: T, change: unknown): T {
  if (!isRecord(base) || !isRecord(change)) return change as T;
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(change)) {
    if (value === null) delete merged[key];
    else merged[key] = isRecord(merged[key]) ? overlay(merged[key], value) : value;
  }
  return merged as T;
}

const baseConfig = (world: World) => world.configChanges.reduce(overlay, appConfig(world));

/** The files of the static media host. */
export const mediaRoutes = [
  route('GET', '/appconfig/base.json', 'none', ({ world }) => new Published(baseConfig(world))),
  route('GET', '/appconfig/carousel/carousel.json', 'none', () => new Published(carousel)),
  route('GET', '/appconfig/emojis/emojis.json', 'none', () => new Published(emojis)),
  route('GET', '/pictures/:folder/:name', 'none', ({ params }) =>
    png(pictureOf(params.folder, params.name.replace(/\.png$/, ''))),
  ),
  // Badge URLs have no file extension; the content type identifies them.
  route('GET', '/webcontent/sports/:group/teams/logos/custom/:alias', 'none', ({ params }) =>
    png(badgeOf(params.group, params.alias.replace(/-dark$/, ''), params.alias.endsWith('-dark'))),
  ),
  route('GET', '/webcontent/app-share-icons/:name', 'none', ({ params }) =>
    png(
      badgeOf('icons', params.name.replace(/^app-share-|-\d+x\d+\.\w+$/g, '').toUpperCase(), false),
    ),
  ),
  route('GET', '/uploads/:name', 'none', ({ world, params }) => {
    const { type, content } = found(world.uploads.find(params.name), '图片不存在');
    return new File(type, content);
  }),
];
