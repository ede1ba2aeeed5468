/** A phone whose owner permits notifications and that gets none. */
const nothing = () => ({ remove() {} });

export const AndroidImportance = { HIGH: 6 };
export const setNotificationHandler = () => undefined;
export const getPermissionsAsync = async () => ({ granted: true });
/**
 * Asking gives the same answer as looking, so no test meets a refusal here.
 */
export const requestPermissionsAsync = getPermissionsAsync;
export const getDevicePushTokenAsync = async () => ({ data: 'test-device-token' });
/**
 * Keeps no listener, so the app's callbacks are never called, but returns the remove function that
 * a clean-up needs.
 */
export const addPushTokenListener = nothing;
export const addNotificationReceivedListener = nothing;
export const addNotificationResponseReceivedListener = nothing;
/**
 * Null stands for an app that was not opened from a notification.
 */
export const getLastNotificationResponse = () => null;
export const clearLastNotificationResponse = () => undefined;
export const setNotificationChannelAsync = async (id: string) => ({ id });
export const scheduleNotificationAsync = async () => 'shown';
export const dismissAllNotificationsAsync = async () => undefined;
