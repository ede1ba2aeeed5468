import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

/** Calls back whenever the user returns to the screen, but not when it is first shown. */
export function useRefocus(onRefocus: () => unknown): void {
  const navigation = useNavigation();
  const notify = useEffectEvent(onRefocus);

  useEffect(() => {
    let hasLeft = false;
    const subscriptions = [
      navigation.addListener('blur', () => (hasLeft = true)),
      navigation.addListener('focus', () => hasLeft && notify()),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [navigation]);
}
