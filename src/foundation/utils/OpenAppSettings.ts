import { openAppSettings } from '#/platform/links/systemLinks';

/** The app's page of the system settings: notifications, permissions. */
export const OpenAppSettings = { open: openAppSettings };
