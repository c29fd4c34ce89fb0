/** Width and height of a PNG, GIF or JPEG, read from its first bytes. */
export function imageSize(content: Buffer): { width: number; height: number } | undefined {
  const start = content.subarray(0, 4).toString('hex');
  if (start === '89504e47' && content.length >= 24) {
    return { width: content.readUInt32BE(16), height: content.readUInt32BE(20) };
  }
  if (start === '47494638' && content.length >= 10) {
    return { width: content.readUInt16LE(6), height: content.readUInt16LE(8) };
  }
  return start.startsWith('ffd8') ? jpegSize(content) : undefined;
}

/** Walks over the segments to the one that describes the frame. */
function jpegSize(content: Buffer) {
  let offset = 2;
  while (offset + 9 < content.length && content[offset] === 0xff) {
    const marker = content[offset + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) {
      return { width: content.readUInt16BE(offset + 7), height: content.readUInt16BE(offset + 5) };
    }
    offset += 2 + content.readUInt16BE(offset + 2);
  }
  return undefined;
}
