/**
 * Holds the messages for failed device lookups, importable singly or through `deviceErrorTexts`.
 */
export const CONSTANT_getDeviceInfoError = 'Unable to get device info';
export const CONSTANT_getAutoTimeZoneError = 'Unable to get auto timezone information!';

export const deviceErrorTexts = {
  getDeviceInfoError: CONSTANT_getDeviceInfoError,
  getAutoTimeZoneError: CONSTANT_getAutoTimeZoneError,
} as const;
