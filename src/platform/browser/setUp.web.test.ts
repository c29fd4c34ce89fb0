jest.mock('./mouseDrag');
jest.mock('./phoneFrame');

test("a list's deferred work runs even if the browser never reports idle time", async () => {
  window.requestIdleCallback = () => 1;
  require('./setUp.web');
  const { InteractionManager } = require('react-native');
  const renderMoreRows = jest.fn();
  InteractionManager.runAfterInteractions(renderMoreRows);
  await new Promise(resolve => setTimeout(resolve));
  expect(renderMoreRows).toHaveBeenCalled();
});
