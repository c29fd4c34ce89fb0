import type { ForumImageRef } from '@/foundation/records';
import { HOST } from '../core/http';
import { imageSize } from '../core/imageSize';
import { badRequest } from '../core/problem';

type Upload = { type: string; content: Buffer };

/** The magic bytes of each image format. */
const signatures: [type: string, bytes: string][] = [
  ['image/jpeg', 'ffd8ff'],
  ['image/png', '89504e47'],
  ['image/gif', '47494638'],
  ['image/webp', '52494646'],
];

/** Pictures that users have uploaded. */
export class Uploads {
  private readonly uploads = new Map<string, Upload>();

  /** Stores a picture, given as base64 or a data URI, and returns its URL. */
  add(base64: string): string {
    const content = Buffer.from(base64.replace(/^data:[^,]*,/, ''), 'base64');
    const start = content.subarray(0, 4).toString('hex');
    const type = signatures.find(([, bytes]) => start.startsWith(bytes))?.[0];
    if (!type) throw badRequest('图片格式不支持');
    const name = String(this.uploads.size + 1);
    this.uploads.set(name, { type, content });
    return `${HOST}/uploads/${name}`;
  }

  /**
   * Like `add`, but also returns the size, which a post needs to lay the picture out before it
   * loads.
   */
  addWithSize(base64: string): ForumImageRef {
    const url = this.add(base64);
    const { content, type } = this.uploads.get(String(this.uploads.size)) as Upload;
    const { width, height } = imageSize(content) ?? { width: 600, height: 400 };
    return { url, width, height, isMultiFrame: type === 'image/gif' };
  }

  find(name: string): Upload | undefined {
    return this.uploads.get(name);
  }
}
