import type * as Phone from './buildSettings';
import { compiledSettings } from './compiledSettings';

/**
 * A page may bring values of its own, so that one finished build can be tried against any
 * copy of the services: `<script>zembrixSettings = { API_SERVER: '…' }</script>`.
 */
const ofThisPage = (globalThis as { zembrixSettings?: Partial<Phone.BuildSettings> })
  .zembrixSettings;

export const buildSettings: typeof Phone.buildSettings = { ...compiledSettings, ...ofThisPage };
