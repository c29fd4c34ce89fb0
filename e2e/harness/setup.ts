import { closeEverything } from './openApp';

jest.setTimeout(90_000);
afterAll(closeEverything);
