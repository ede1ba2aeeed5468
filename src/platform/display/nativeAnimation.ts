/** Whether animations can run beside the app's code, which only works for transforms and opacity. */
export const hasNativeAnimation: boolean = true;
