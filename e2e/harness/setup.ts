import { closeBrowser } from './openApp';

jest.setTimeout(90_000);
afterAll(closeBrowser);
