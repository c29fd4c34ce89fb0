import { act } from 'react';
import { AvatarDrawer } from './AvatarDrawer';
import { NetworkImage } from './NetworkImage';
import { RoundPicture } from './RoundPicture';

const { createRoot } = jest.requireActual('react-dom/client');

/** An inline SVG with half a character, for which `Image` throws. */
const malformed = 'data:image/svg+xml;utf8,\ud800';

test('a malformed address crashes none of the pictures', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const page = document.createElement('main');
  const pictures = (
    <>
      <RoundPicture url={malformed} diameter={30} />
      <NetworkImage url={malformed} targetWidth={30} />
      <AvatarDrawer items={[{ avatarUrl: malformed }]} />
    </>
  );
  await act(async () => createRoot(page).render(pictures));
  expect(page.childElementCount).toBe(3);
});
