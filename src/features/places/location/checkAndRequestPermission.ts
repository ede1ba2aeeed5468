/*
 * Checks a permission and requests it only when the check says `denied`; other outcomes are
 * returned as they are. Rejections of either step are logged and become `failed`, so callers
 * handle one set of outcomes and need no `catch`.
 */
import { logError } from '#/foundation/logging/logError';
import type { RuntimePermission } from '#/platform/position/RuntimePermission';

type PermissionOutcome = 'granted' | 'blocked' | 'unavailable' | 'failed';

/** Asks the user where the system still allows it. Never rejects. */
export async function checkAndRequestPermission(permission: RuntimePermission): Promise<PermissionOutcome> {
  const permissionType = permission.type;
  // Takes the log text first and returns the handler, so both steps share it and differ in the
  // logged type.
  const failure = (type: string) => (error: unknown) => {
    logError(error, { type, permissionType });
    return 'failed' as const;
  };

  const status = await permission.check().catch(failure('Failed to check permission from device'));
  if (status === 'unavailable') logError('Required feature missing in device', { permissionType });
  if (status !== 'denied') return status;
  return permission
    .request()
    .then(
      (isGranted) => (isGranted ? 'granted' : 'blocked'),
      failure('Failed to request permission from user'),
    );
}
