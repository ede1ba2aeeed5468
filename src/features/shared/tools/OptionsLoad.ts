import type { Load } from '#/foundation/api/useLoad';

/** The request for a picker's options. A picker that has none after it offers to try again. */
export type OptionsLoad = Pick<Load<unknown>, 'isLoading' | 'reload'>;
