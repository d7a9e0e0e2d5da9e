/*
 * Gives Android a set of permission questions, each passed with its arguments to the `PERMISSION`
 * module, whatever device is in use. On other systems the export is `undefined`, so callers must
 * allow for that. The system is looked at once, when the module loads.
 */
import { device } from '@/platform/device';
import { deviceModules } from '@/platform/deviceModules';

const asked =
  (operation: string) =>
  (...args: unknown[]) =>
    deviceModules.call('PERMISSION', operation, ...args);

/** The makers' own questions about permissions, on Android alone. Screens ask by `permissions`. */
export const devicePermission =
  device.os === 'android'
    ? {
        checkPermission: asked('checkPermission'),
        checkPermissionNotGranted: asked('checkPermissionNotGranted'),
        checkPermissionAllPermissionsUser: asked('checkPermissionAllPermissionsUser'),
        checkPermissionAllPermissions: asked('checkPermissionAllPermissions'),
        takePermissions: asked('takePermissions'),
        versionSDK: asked('versionSDK'),
        requestPermission: asked('requestPermission'),
        requestPermissionsBluetooth: asked('requestPermissionsBluetooth'),
      }
    : undefined;
