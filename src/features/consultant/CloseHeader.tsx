/*
 * Puts a close button below an opaque status bar. It navigates back unless the screen passes its
 * own action, such as one that asks first.
 */
import { navigateBack } from '#/foundation/navigation/navigationService';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { CloseButton } from '#/ui/primitives/CloseButton';

export function CloseHeader({ onPress = navigateBack }: { onPress?: () => void }) {
  return (
    <>
      <FocusAwareStatusBar translucent={false} />
      <CloseButton width={56} height={56} onPress={onPress} />
    </>
  );
}
