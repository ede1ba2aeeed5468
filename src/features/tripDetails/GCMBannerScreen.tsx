/*
 * Wraps the banner layout for use in a stack: going back pops the screen, and the status bar turns
 * light to suit the dark picture.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

import { ScreenStatusBar } from '#/ui/common/layout/ScreenStatusBar';

import { GCMBannerLayout } from './GCMBannerLayout';
import type { TripBanner } from './TripDetails';

/** The banner layout as a screen of a stack. */
export function GCMBannerScreen({ children, ...banner }: PropsWithChildren<TripBanner>) {
  const navigation = useNavigation();
  return (
    <GCMBannerLayout {...banner} backAction={() => navigation.goBack()}>
      <ScreenStatusBar style="light" />
      {children}
    </GCMBannerLayout>
  );
}
