import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

/** Runs when the screen has left its stack, alone or with a screen around it. A mere unmount doesn't count. */
export function useOnRemoved(callback: () => void) {
  const navigation = useNavigation();
  const onRemoved = useEffectEvent(callback);

  useEffect(() => {
    let isLeaving = false;
    const unsubscribe = navigation.addListener('beforeRemove', () => {
      isLeaving = true;
    });
    return () => {
      unsubscribe();
      if (isLeaving) onRemoved();
    };
  }, [navigation]);
}
