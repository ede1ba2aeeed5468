/*
 * Shows one fixed failure message at the bottom, naming no cause.
 */
import { toastBottom } from '#/foundation/utils/toasts';

export const toastTryLater = () => toastBottom('Something went wrong, please try later');
