/** Whether the list of a step is loading or has failed. */
export interface PdgLoadState {
  loading?: boolean;
  /** Given when the list couldn't be loaded. */
  onRetry?: () => unknown;
}
