/*
 * Pins a row of buttons to the bottom of its parent and exports the heights that a screen needs to
 * keep its content clear of it. The row is as high as the exported container height plus the
 * bottom inset read at render time. The right button is drawn in every case, while the left one
 * can be left out. Both are `PrimaryButton`s, restyled through the style objects at the end.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { PrimaryButton, type PrimaryButtonProps } from '#/ui/common/buttons/PrimaryButton';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { isIphoneX } from '#/ui/tokens/isIphoneX';
import { CONSTANT_elevationFive, CONSTANT_xSensorAreaHeight } from '#/ui/tokens/layout';

export const BOTTOM_BUTTON_HEIGHT = 44;
/**
 * Padding above the buttons only. What is left of the container height stays free below them:
 * where `isIphoneX` is false, 44 + 16 + 16 makes 76.
 */
export const BOTTOM_BUTTON_PADDING = 16;
/** What a screen leaves free below its content, besides the system's own bar. */
export const BOTTOM_BUTTON_CONTAINER_HEIGHT =
  BOTTOM_BUTTON_HEIGHT + BOTTOM_BUTTON_PADDING + (isIphoneX ? CONSTANT_xSensorAreaHeight : 16);

export interface BottomButtonBarProps {
  leftButtonName?: string;
  rightButtonName?: string;
  leftButtonIcon?: PrimaryButtonProps['icon'];
  rightButtonIcon?: PrimaryButtonProps['icon'];
  leftButtonAction?: () => void;
  rightButtonAction?: () => void;
  /** Leaves all the room to the right button. */
  disableLeftButton?: boolean;
  /**
   * Drawn inside the same pinned box, on top of the row. Its height isn't part of
   * `BOTTOM_BUTTON_CONTAINER_HEIGHT`, so a screen that passes it has to leave that room as well.
   */
  aboveFooterElement?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One or two buttons at the bottom edge of a screen. */
export function BottomButtonBar({
  leftButtonName,
  rightButtonName,
  leftButtonIcon,
  rightButtonIcon,
  leftButtonAction,
  rightButtonAction,
  disableLeftButton = false,
  aboveFooterElement,
  containerStyle,
}: BottomButtonBarProps) {
  // The inset is known only while rendering, which is why the exported constant can't contain it.
  const { bottom } = useEdgeInsets();
  return (
    <Box position="absolute" bottom={0} left={0} right={0} style={containerStyle}>
      {aboveFooterElement}
      <Row
        gap={8}
        height={BOTTOM_BUTTON_CONTAINER_HEIGHT + bottom}
        paddingTop={BOTTOM_BUTTON_PADDING}
        paddingHorizontal={24}
        backgroundColor="surface"
        {...CONSTANT_elevationFive}
      >
        {!disableLeftButton && (
          <PrimaryButton
            text={leftButtonName}
            icon={leftButtonIcon}
            clickAction={leftButtonAction}
            buttonStyle={[button, outlined]}
            buttonTextStyle={[buttonText, { color: CONSTANT_firstColor }]}
          />
        )}
        <PrimaryButton
          text={rightButtonName}
          icon={rightButtonIcon}
          clickAction={rightButtonAction}
          buttonStyle={button}
          buttonTextStyle={buttonText}
        />
      </Row>
    </Box>
  );
}

/**
 * With `flex: 1` two buttons share the width equally, and a lone right button takes all of it.
 */
const button = { flex: 1, height: BOTTOM_BUTTON_HEIGHT, paddingHorizontal: 8, borderRadius: 8.3 };
const buttonText = { fontSize: 14, lineHeight: 19 };
/**
 * Comes after `button` in the style array, so it adds the border and background while keeping the
 * shared size.
 */
const outlined = { borderWidth: 1, borderColor: CONSTANT_firstColor, backgroundColor: 'white' };
