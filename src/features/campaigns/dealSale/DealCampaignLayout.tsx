import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_dealCampaignBg, CONSTANT_dealCampaignBgStroke } from '#/ui/tokens/images';

export const PAGE_COLOR = theme.colors.accent006;

interface DealCampaignLayoutProps {
  hideBottomStroke?: boolean;
  children: ReactNode;
}

/** The campaign's night sky, with a column in its middle that scrolls where it must. */
export function DealCampaignLayout({ hideBottomStroke = true, children }: DealCampaignLayoutProps) {
  const { height } = useWindowSize();
  const insets = useEdgeInsets();
  return (
    <Screen edges={[]} backgroundColor={PAGE_COLOR} avoidKeyboard>
      <Backdrop height={height * 0.6} />
      {!hideBottomStroke && (
        <Picture
          source={CONSTANT_dealCampaignBgStroke}
          contentFit="fill"
          style={[styles.stroke, styles.mirrored, { height: height * 0.22 }]}
        />
      )}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + 56, paddingBottom: insets.bottom + 32 },
        ]}
      >
        {children}
      </ScrollView>
      <FloatingBack />
    </Screen>
  );
}

/** Lies behind the top of a page and fades into its colour. */
export function Backdrop({ height }: { height: number }) {
  const window = useWindowSize();
  return (
    <Box position="absolute" top={0} left={0} right={0} height={height} justifyContent="flex-end">
      <Picture source={CONSTANT_dealCampaignBg} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={[`${PAGE_COLOR}00`, PAGE_COLOR]} height={window.height * 0.2} />
      <Picture
        source={CONSTANT_dealCampaignBgStroke}
        contentFit="fill"
        style={[styles.stroke, { top: 0, height: window.height * 0.22 }]}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  stroke: { position: 'absolute', left: 0, width: '100%' },
  mirrored: { bottom: 0, transform: [{ scaleY: -1 }] },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
