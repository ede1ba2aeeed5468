import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { getDeviceBasedHeight } from '#/ui/common/utils/getDeviceBasedHeight';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_itineraryGameEndScreenTopImage } from '#/ui/tokens/images';

/** The picture at the top of a page, with its children near the lower edge. */
export function HarbourBanner({ children }: { children: ReactNode }) {
  return (
    <Column alignItems="center" justifyContent="flex-end" height={getDeviceBasedHeight(273)}>
      <Picture
        accessibilityLabel=""
        source={CONSTANT_itineraryGameEndScreenTopImage}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </Column>
  );
}
