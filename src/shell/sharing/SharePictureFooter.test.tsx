/*
 * Renders the footer with and without a download link, and counts the caption and the code.
 */
import { render, screen } from '@testing-library/react-native';
import { buildSettings } from '@/platform/buildSettings';
import { SharePictureFooter } from './SharePictureFooter';

jest.mock('@/platform/buildSettings', () => ({ buildSettings: {} }));

test.each([
  ['with its code and caption', 'https://zembrix.example/get', 1],
  ['without either if none is set', undefined, 0],
])('the footer shows the download link %s', (_, link, count) => {
  // Changes the mocked object in place, which works because the footer reads the link on each
  // render.
  Object.assign(buildSettings, { DOWNLOAD_SHORT_LINK: link });
  render(<SharePictureFooter labelColor="blue" />);
  expect(screen.queryAllByText('长按识别下载')).toHaveLength(count);
  expect(screen.queryAllByLabelText('下载二维码')).toHaveLength(count);
});
