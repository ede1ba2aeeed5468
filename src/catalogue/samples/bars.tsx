/*
 * Shows two bars that belong at the bottom of a screen: one with buttons and one that goes with
 * the keyboard. Each stands in a box of fixed height that plays the part of the screen. The button
 * bar only receives props, while the message bar reports the keyboard's state back to its sample,
 * which writes it beside the field.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { KeyboardActionBar } from '#/catalogue/unused/KeyboardActionBar';
import { BottomButtonBar, type BottomButtonBarProps } from '#/ui/common/bars/BottomButtonBar';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

/**
 * The height of 140 leaves room above the bar, which the banner in the second sample needs.
 */
const AtTheBottom = (props: BottomButtonBarProps) => (
  <Box height={140}>
    <BottomButtonBar {...props} />
  </Box>
);

export const bottomButtonBarSamples: Samples = {
  'Two buttons': () => <AtTheBottom leftButtonName="Reset" rightButtonName="Apply" />,
  'One button, below a banner': () => (
    <AtTheBottom
      disableLeftButton
      rightButtonName="Request call back"
      aboveFooterElement={
        <Text padding={12} textAlign="center" backgroundColor="primary001">
          You save 2,500 coins
        </Text>
      }
    />
  ),
  'Long texts and an icon': () => (
    <AtTheBottom
      leftButtonName="Request changes"
      rightButtonName="Download the itinerary"
      rightButtonIcon={{ element: <Icon name="ArrowDown" fill="neutral001" />, position: 'right' }}
    />
  ),
};

function MessageBar() {
  // Starts as hidden because no field has the focus yet; from then on the bar sets it through
  // onKeyBoardStateChange.
  const [state, setState] = useState<string>('hidden');
  return (
    <Box height={140} justifyContent="flex-end">
      <KeyboardActionBar navigation={{ isFocused: () => true }} onKeyBoardStateChange={setState}>
        <Row alignItems="center" height={56} paddingHorizontal={16}>
          <TextInput placeholder="Write a message" flex={1} height={44} />
          <Text>Keyboard: {state}</Text>
        </Row>
      </KeyboardActionBar>
    </Box>
  );
}

export const keyboardActionBarSamples: Samples = { 'With a field': MessageBar };
