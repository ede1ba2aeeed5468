import { useNavigation } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

import { storeRegistry } from './storeRegistry';

/**
 * Calls back whenever the traveller is back at the screen: from another screen, from another app, or from being
 * offline. Whoever comes back from several of them does so once, when the last is over.
 */
export function useReturn(onReturn: () => unknown): void {
  const navigation = useNavigation();
  const notify = useEffectEvent(onReturn);

  useEffect(() => {
    const { appState } = storeRegistry;
    let isAppOpen = true;
    let isAway = !appState.isConnected;

    function look() {
      const wasAway = isAway;
      isAway = !isAppOpen || !appState.isConnected || !navigation.isFocused();
      if (wasAway && !isAway) notify();
    }

    const appChanges = AppState.addEventListener('change', (state) => {
      isAppOpen = state === 'active';
      look();
    });
    const subscriptions = [
      () => appChanges.remove(),
      reaction(() => appState.isConnected, look),
      navigation.addListener('blur', look),
      navigation.addListener('focus', look),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [navigation]);
}
