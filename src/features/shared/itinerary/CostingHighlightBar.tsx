/*
 * Renders one line of text from a title, an info text and a number of nights, in one of two looks.
 * By default it is a strip with rounded top corners in the caller's colours. With `afterCost` it
 * is docked over the bottom of the page, gets an arrow and can be pressed.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { BOTTOM_BUTTON_CONTAINER_HEIGHT } from '#/ui/common/bars/BottomButtonBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { PressableBox } from '#/ui/kit/PressableBox';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_eighteenthColor, CONSTANT_twentiethColor } from '#/ui/tokens/colors';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

interface CostingHighlightBarProps {
  titleText?: string;
  infoText?: string;
  /**
   * Zero is treated like a missing number, so the line then ends without nights.
   */
  nights?: number;
  /** Docks the bar above a `BottomButtonBar`, in colours of its own, where a press calls `afterCostAction`. */
  afterCost?: boolean;
  /**
   * Has no effect unless `afterCost` is set, as only the docked look passes it on.
   */
  afterCostAction?: () => void;
  /**
   * This and `textColor` apply to the default look only; the docked one ignores both.
   */
  textBackgroundColor?: Color;
  textColor?: Color;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A line that sums up the dates, travellers or places of a costing. */
export function CostingHighlightBar({
  titleText = '',
  infoText = '',
  nights,
  afterCost = false,
  afterCostAction,
  textBackgroundColor = 'blue011',
  textColor = 'blue012',
  containerStyle,
}: CostingHighlightBarProps) {
  const { bottom } = useEdgeInsets();
  const color = afterCost ? CONSTANT_twentiethColor : textColor;
  // The bottom inset is added to the height of the button bar, so that the strip sits on top of
  // that bar on devices with an inset too. The docked look joins title and info with a dash, the
  // other with a comma: "Paris - 2 adults, 3 nights" against "Paris, 2 adults, 3 nights".
  const look = afterCost
    ? { ...docked, bottom: BOTTOM_BUTTON_CONTAINER_HEIGHT + bottom, onPress: afterCostAction }
    : { backgroundColor: textBackgroundColor, borderTopLeftRadius: 12, borderTopRightRadius: 12 };

  return (
    <PressableBox
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={6}
      minHeight={40}
      paddingHorizontal={24}
      paddingVertical={10}
      {...look}
      style={containerStyle}
    >
      <Text variant="body" color={color}>
        <Text variant="bodyStrong">{titleText}</Text>
        {infoText && `${afterCost ? ' - ' : ', '}${infoText}`}
        {nights ? `, ${nights} nights` : ''}
      </Text>
      {afterCost && <FontIcon name={CONSTANT_backIcon} size={13} color={color} style={mirrored} />}
    </PressableBox>
  );
}

/**
 * `as const` keeps `position` a literal type instead of a plain string, which the props of the box
 * need.
 */
const docked = {
  position: 'absolute',
  left: 0,
  right: 0,
  backgroundColor: CONSTANT_eighteenthColor,
} as const;
