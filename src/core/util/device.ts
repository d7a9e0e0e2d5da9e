import { inBrowser } from '@/platform/browserFiles';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';

/** The phone in one line, as the back end keeps it beside a request. */
export const getDeviceInfo = () =>
  `${device.maker} ${device.modelId} - ${device.os} ${device.osVersion}`;

const DEVICE_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'BLUETOOTH_ADVERTISE',
  'BLUETOOTH_CONNECT',
  'BLUETOOTH_SCAN',
  'ACCESS_BACKGROUND_LOCATION',
  'BODY_SENSORS',
  'BODY_SENSORS_BACKGROUND',
  'ACCESS_MEDIA_LOCATION',
];

/** Asks for all that a health device needs. Whoever connects one finds out what was refused. */
export const permissionDevices = () =>
  permissions.requestAndroid(DEVICE_PERMISSIONS).then(
    () => {},
    () => {},
  );

/** One of the app's fonts, for a page in a web view. On phones all are TrueType files. */
export function generateAssetsFontCss(family: string) {
  const folder = device.os === 'ios' ? '' : 'file:///android_asset/fonts/';
  const file = inBrowser
    ? `url("/fonts/${family}.woff2")`
    : `url("${folder}${family}.ttf") format("truetype")`;
  return `@font-face { font-family: "${family}"; src: local("${family}"), ${file}; font-display: swap; }`;
}
