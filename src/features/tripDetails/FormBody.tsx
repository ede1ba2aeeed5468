/*
 * Lays out a form's fields in a scroll view, with a bar below that holds the single submit button.
 * It keeps no values and checks none: `onSubmit` runs on each press.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { BOTTOM_BUTTON_CONTAINER_HEIGHT, BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Text } from '#/ui/primitives/Text';

interface FormBodyProps {
  heading?: string;
  buttonText: string;
  onSubmit: () => void;
  children: ReactNode;
}

/** Fields that scroll above the button that sends them. */
export function FormBody({ heading, buttonText, onSubmit, children }: FormBodyProps) {
  // The room for the bar, the device's bottom inset and 20 more let the last field scroll clear of
  // the button.
  const paddingBottom = BOTTOM_BUTTON_CONTAINER_HEIGHT + useEdgeInsets().bottom + 20;
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: 20, paddingBottom }}>
        {heading ? (
          <Text role="heading" variant="title" marginTop={4} marginBottom={24} color="textPrimary">
            {heading}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <BottomButtonBar disableLeftButton rightButtonName={buttonText} rightButtonAction={onSubmit} />
    </>
  );
}
