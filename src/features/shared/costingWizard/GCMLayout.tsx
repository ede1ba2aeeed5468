import type { ReactNode } from 'react';

import { useWindowSize } from '#/platform/display/window';
import { Header } from '#/ui/common/headers/Header';
import { ScreenStatusBar } from '#/ui/common/layout/ScreenStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

const BAND_SHARE = 0.15;

interface GCMLayoutProps {
  title: string;
  onBack?: () => void;
  children: ReactNode;
}

/** A whole screen: a green band with the title above a white panel, which keeps clear of the keyboard. */
export function GCMLayout({ title, onBack, children }: GCMLayoutProps) {
  const { height } = useWindowSize();
  const { top } = useEdgeInsets();

  const band = (
    <Box minHeight={top + (height - top) * BAND_SHARE} backgroundColor="green033">
      <Header leftAction={onBack} backgroundColor="green033" backIconProps={{ fill: 'textInverse' }} />
      <Text role="heading" variant="heading" fontSize={18} margin={20} marginTop={12} color="textInverse">
        {title}
      </Text>
    </Box>
  );

  return (
    <Screen header={band} avoidKeyboard>
      <ScreenStatusBar style="light" />
      <Box flex={1} backgroundColor="green033">
        <Box
          flex={1}
          overflow="hidden"
          borderTopLeftRadius={12}
          borderTopRightRadius={12}
          backgroundColor="surface"
        >
          {children}
        </Box>
      </Box>
    </Screen>
  );
}
