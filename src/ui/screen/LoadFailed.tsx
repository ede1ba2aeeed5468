/*
 * Shows a message and a button to try again, in the middle of its room. The message is an alert,
 * which `useNativeProps` turns into an assertive live region.
 */
import type { BoxProps } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

export interface LoadFailedProps extends BoxProps {
  /**
   * May return anything, a promise included: the result is dropped, so a rejection has to be
   * handled by the function itself.
   */
  onRetry: () => unknown;
  message?: string;
  isOnDark?: boolean;
}

/** Stands where something couldn't be loaded, and fills the room there is. Other props are its box's. */
export function LoadFailed({
  onRetry,
  message = 'We couldn’t load this. Please check your internet connection.',
  isOnDark = false,
  ...props
}: LoadFailedProps) {
  // The caller's props come last and so can replace the defaults, such as the padding.
  return (
    <Column flexGrow={1} alignItems="center" justifyContent="center" gap={16} padding={32} {...props}>
      <Text
        role="alert"
        variant="body"
        maxWidth={260}
        textAlign="center"
        color={isOnDark ? 'textInverse' : 'textSecondary'}
      >
        {message}
      </Text>
      <Button
        variant={isOnDark ? 'whiteOutline' : 'outline'}
        text="Try again"
        onPress={() => void onRetry()}
      />
    </Column>
  );
}
