afterEach(() => Object.assign(globalThis, { __DEV__: true, zembrixSettings: undefined }));

test.each([
  ['a release ignores', undefined, undefined],
  ['a demo takes', 'on', 'on'],
])('%s the settings of the page', (_, DEMO, expected) => {
  Object.assign(globalThis, { __DEV__: false, zembrixSettings: { STAND_INS: 'on', DEMO: 'on' } });
  jest.resetModules();
  jest.doMock('./compiledSettings', () => ({ compiledSettings: { DEMO } }));
  expect(require('./buildSettings').buildSettings.STAND_INS).toBe(expected);
});
