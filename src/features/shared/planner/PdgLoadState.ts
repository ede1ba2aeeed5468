/** How the list of a step is doing. */
export interface PdgLoadState {
  loading?: boolean;
  /** Given when the list couldn't be loaded. */
  onRetry?: () => unknown;
}
