/**
 * Reports the browser's state at once and again at every online or offline event, even if the
 * value is unchanged.
 */
export function watchConnectivity(onChange: (isConnected: boolean) => void): () => void {
  const report = () => onChange(navigator.onLine);
  report();
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
