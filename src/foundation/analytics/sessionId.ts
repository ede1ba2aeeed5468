import { createUuid } from '#/platform/device/createUuid';

/** Ties together what is measured between one start of the app and the next. */
export const sessionId = createUuid();
