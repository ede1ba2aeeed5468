import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { onBackButton } from '#/platform/display/backButton';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

/** Takes the back button for something inside a screen, unless another screen lies above it. */
export function useBackButton(isActive: boolean, onBack: () => void): void {
  const navigation = use(NavigationContext);

  const take = useEffectEvent(() => {
    if (navigation?.isFocused() === false) return false;
    onBack();
    return true;
  });

  useEffect(() => {
    if (isActive) return onBackButton(() => take());
  }, [isActive]);
}
