import { compiledSettings } from './compiledSettings';

export type BuildSettings = Readonly<Record<keyof typeof compiledSettings, string | undefined>>;

export const buildSettings: BuildSettings = compiledSettings;
