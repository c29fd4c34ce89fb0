import * as ImagePicker from 'expo-image-picker';
import { Linking } from 'react-native';
import { pickImage } from './pickImage';

// The user presses 立即拍照, and 去设置 if that is offered.
jest.mock('@/platform/ask', () => ({
  ask: async (title: string) => (title === '设置' ? 1 : 0),
}));

const refused = (canAskAgain: boolean) =>
  ({ granted: false, canAskAgain }) as ImagePicker.CameraPermissionResponse;

test.each([
  ['just refused in the system prompt', { canPrompt: true, timesOpened: 0 }],
  ['refused for good', { canPrompt: false, timesOpened: 1 }],
])('a camera that was %s', async (_, { canPrompt, timesOpened }) => {
  jest.mocked(ImagePicker.getCameraPermissionsAsync).mockResolvedValueOnce(refused(canPrompt));
  jest.mocked(ImagePicker.requestCameraPermissionsAsync).mockResolvedValueOnce(refused(false));
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const onResponse = jest.fn();
  await pickImage({ title: '更换头像' }, onResponse);
  expect(openSettings).toHaveBeenCalledTimes(timesOpened);
  expect(onResponse).not.toHaveBeenCalled();
});
