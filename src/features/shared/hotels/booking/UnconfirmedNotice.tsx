import { LoadFailed, type LoadFailedProps } from '#/ui/screen/LoadFailed';

/**
 * Shown in place of the button that leads to the payment, while the stay on the screen may not be the one
 * that would be paid.
 */
export function UnconfirmedNotice({
  message = 'We couldn’t load the latest price of your stay.',
  onRetry,
}: Pick<LoadFailedProps, 'message' | 'onRetry'>) {
  return <LoadFailed message={message} padding={16} onRetry={onRetry} />;
}
