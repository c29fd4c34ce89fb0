import type * as Phone from './deviceIds';
import { makeUuid } from './uuid';

const KEY = 'zembrix-device-id';

export const getDeviceId: typeof Phone.getDeviceId = () => {
  const id = localStorage.getItem(KEY) ?? makeUuid();
  localStorage.setItem(KEY, id);
  return id;
};

export const getAdvertisingId: typeof Phone.getAdvertisingId = async () => undefined;
