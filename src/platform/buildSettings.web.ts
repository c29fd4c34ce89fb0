import type * as Phone from './buildSettings';
import { compiledSettings } from './compiledSettings';

/**
 * A page can override settings, so that one demo build works against any copy of the services:
 * `<script>zembrixSettings = { API_SERVER: '…' }</script>`. A release ignores them.
 */
const ofThisPage =
  __DEV__ || compiledSettings.DEMO === 'on'
    ? (globalThis as { zembrixSettings?: Partial<Phone.BuildSettings> }).zembrixSettings
    : undefined;

/**
 * `npm start` compiles in the machine's network address, which phones need but a VPN or firewall
 * may block. A page finds the services on the host that it was loaded from.
 */
function onThisPagesHost(): Partial<Phone.BuildSettings> {
  const networkHost = process.env.EXPO_PUBLIC_START_HOST;
  if (!networkHost) return {};
  return Object.fromEntries(
    Object.entries(compiledSettings).map(([key, value]) => [
      key,
      value?.replace(`//${networkHost}:`, `//${location.hostname}:`),
    ]),
  );
}

export const buildSettings: typeof Phone.buildSettings = {
  ...compiledSettings,
  ...onThisPagesHost(),
  ...ofThisPage,
};
