import type { Page } from 'playwright-core';
import { button, tab } from './steps';

export async function openSection(page: Page, title: string) {
  await tab(page, '社区').click();
  await button(page, '论坛').click();
  await page.getByRole('dialog').getByRole('button', { name: title }).click();
  await tab(page, '最新发布').waitFor();
}

/** The two fields in the editor's frame. */
export function editorOf(page: Page) {
  const frame = page.frameLocator('iframe[title=帖子编辑器]');
  return { title: frame.getByLabel('标题'), body: frame.getByLabel('正文') };
}

/** Picks a JPEG of noise, which is as heavy as a real photo of that size. */
export async function insertPhoto(page: Page, width = 640, height = 360) {
  const base64 = await page.evaluate(
    size => {
      const canvas = Object.assign(document.createElement('canvas'), size);
      const pixels = new ImageData(size.width, size.height);
      for (let at = 0; at < pixels.data.length; at += 1) {
        pixels.data[at] = at % 4 === 3 ? 255 : 60 * (at % 4) + 60 + Math.random() * 30;
      }
      canvas.getContext('2d')?.putImageData(pixels, 0, 0);
      return canvas.toDataURL('image/jpeg').split(',')[1];
    },
    { width, height },
  );
  const pictures = editorOf(page).body.locator('img');
  const before = await pictures.count();
  // As long as a real click: the editor loses the focus as soon as the mouse button goes down.
  await button(page, '添加图片').click({ delay: 100 });
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从相册中选取').click();
  const buffer = Buffer.from(base64, 'base64');
  await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
  await pictures.nth(before).waitFor();
}
