import { device } from '@/platform/device';

/** The phone in one line, as the back end keeps it beside a request. */
export const getDeviceInfo = () =>
  `${device.maker} ${device.modelId} - ${device.os} ${device.osVersion}`;
