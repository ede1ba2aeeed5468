/*
 * Draws a bar with a close button and one line of text, fixed to the top of the screen over
 * whatever lies there. It holds no state: the caller decides when it appears and what closing
 * does.
 */
import { StyleSheet } from 'react-native';

import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade3 } from '#/ui/tokens/colors';

/** The height without the status bar, behind which the bar begins. */
export const BAR_HEIGHT = 48;

export function VoucherStickyHeader({ text, action }: { text: string; action: () => void }) {
  // Added to the height and again as padding, so the background reaches behind the status bar
  // while the content keeps its full 48.
  const { top } = useEdgeInsets();
  return (
    <Row
      position="absolute"
      top={0}
      left={0}
      right={0}
      alignItems="center"
      height={BAR_HEIGHT + top}
      paddingTop={top}
      paddingRight={24}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade3}
      backgroundColor="surface"
    >
      <CloseButton width={56} height={BAR_HEIGHT} iconProps={{ fill: CONSTANT_black2 }} onPress={action} />
      <Text variant="bodyStrong" numberOfLines={1} color={CONSTANT_black2}>
        {text}
      </Text>
    </Row>
  );
}
