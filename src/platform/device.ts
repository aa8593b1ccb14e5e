/** Facts about the device, for the server's list of sign-ins and for diagnostics. */
import { channel } from './channel';

interface DeviceInfo {
  client: string;
  device_type: string;
  device_name: string;
  device_osv: string;
  device_token: string;
  client_version: string;
  abis?: string;
}

const device = channel('device');
device.provide(() => ({ info: () => undefined }));

/** Nothing in a browser, which doesn't tell. */
export const deviceInfo = () => device.invoke<DeviceInfo | undefined>('info');
