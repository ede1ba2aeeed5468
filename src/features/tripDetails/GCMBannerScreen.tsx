import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { PropsWithChildren } from 'react';

import { GCMBannerLayout } from './GCMBannerLayout';
import type { TripBanner } from './TripDetails';

/** The banner layout as a screen of a stack. */
export function GCMBannerScreen({ children, ...banner }: PropsWithChildren<TripBanner>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  return (
    <GCMBannerLayout {...banner} backAction={() => navigation.goBack()}>
      {isFocused && <StatusBar style="light" />}
      {children}
    </GCMBannerLayout>
  );
}
