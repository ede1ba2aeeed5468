import { openAppSettings } from '#/platform/systemLinks';

/** The app's page of the system settings: notifications, permissions. */
export const OpenAppSettings = { open: openAppSettings };
