/*
 * Shows a toast with the support number from the build settings.
 */
import { toastBottom } from '#/foundation/utils/toasts';
import { buildSettings } from '#/platform/buildSettings';

export const toastCallSupport = () => toastBottom(`Oops! Please call ${buildSettings.supportPhoneNumber}`);
