/*
 * Draws a picture with a back button and a title, and lets a rounded white body slide over its
 * lower edge. The screen claims no safe edges, so the picture reaches under the status bar and the
 * top inset is added to the back button's padding instead. Going back is left to `backAction`,
 * which keeps the layout free of navigation.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import type { TripBanner } from './TripDetails';

/**
 * Used as the body's negative margin, as its corner radius and in the title's bottom padding. The
 * three belong together: with 24 + 16 the title ends 16 above the body.
 */
const OVERLAP = 24;
/**
 * Darkens the picture towards the bottom, which keeps the light texts readable on it.
 */
const SHADE = [CONSTANT_darkOverlayAlpha(0.35), CONSTANT_darkOverlayAlpha(0.5)] as const;

interface GCMBannerLayoutProps extends TripBanner {
  backAction: () => void;
  children: ReactNode;
}

/** The trip’s picture and title above a white body. */
export function GCMBannerLayout({
  bannerImage = buildSettings.tripDetailsBanner,
  title = '',
  backAction,
  children,
}: GCMBannerLayoutProps) {
  // The picture keeps a ratio of 90 to 49 at any width: a window 360 wide gives a height of 196.
  const { width } = useWindowSize();
  const { top } = useEdgeInsets();

  return (
    <Screen edges={[]} avoidKeyboard>
      <SmartImage source={{ uri: bannerImage }} style={{ height: (width * 49) / 90 }}>
        <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        <Column
          flex={1}
          justifyContent="space-between"
          paddingTop={top + 8}
          paddingBottom={OVERLAP + 16}
          paddingHorizontal={20}
        >
          <Touchable
            flexDirection="row"
            alignItems="center"
            alignSelf="flex-start"
            gap={8}
            height={44}
            onPress={backAction}
          >
            <Icon name="ArrowLeft" fill="textInverse" />
            <Text variant="smallStrong" color="textInverse">
              BACK
            </Text>
          </Touchable>
          <Text role="heading" variant="title" numberOfLines={1} color="textInverse">
            {title}
          </Text>
        </Column>
      </SmartImage>
      <Box
        flex={1}
        marginTop={-OVERLAP}
        overflow="hidden"
        borderTopLeftRadius={OVERLAP}
        borderTopRightRadius={OVERLAP}
        backgroundColor="surface"
      >
        {children}
      </Box>
    </Screen>
  );
}
