import { memo, useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { useIsTripAway } from '#/foundation/navigation/tripOfScreens';
import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';

export interface ScreenFrameProps {
  /** Keeps clear of the status bar by itself, as all of the app's headers do. */
  header?: ReactNode;
  /** Stands at the bottom edge, on white that reaches under the system's bar. */
  footer?: ReactNode;
  backgroundColor?: Color;
  /** Where the content keeps clear of the system's bars. At an edge left out it is drawn under them. */
  edges?: readonly ('top' | 'bottom')[];
  /** Shrinks the screen to the room above the keyboard. */
  avoidKeyboard?: boolean;
  /**
   * Of forms: what was changed now would neither be sent nor be there any more when the form closes, so the content
   * takes no touches, and the field that is being typed in loses the keyboard.
   */
  isSending?: boolean;
  children?: ReactNode;
}

/** The frame of a screen: background, header, footer, and the room that the system's bars take. */
export function Screen(props: ScreenFrameProps) {
  return <Frame {...props} isTripAway={useIsTripAway()} />;
}

// It stands still meanwhile: a form that gave way to something of the other trip would lose its words.
const Frame = memo(DrawnFrame, (_, { isTripAway }) => isTripAway);

function DrawnFrame({
  header,
  footer,
  backgroundColor = 'surface',
  edges = ['top', 'bottom'],
  avoidKeyboard = false,
  isSending,
  children,
}: ScreenFrameProps & { isTripAway: boolean }) {
  const insets = useEdgeInsets();
  const top = !header && edges.includes('top') ? insets.top : 0;
  const bottom = edges.includes('bottom') ? insets.bottom : 0;

  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);
  const content =
    isSending === undefined ? (
      children
    ) : (
      <Box flex={1} pointerEvents={isSending ? 'none' : 'auto'}>
        {children}
      </Box>
    );

  const frame = (
    <Box flex={1} paddingTop={top} paddingBottom={footer ? 0 : bottom} backgroundColor={backgroundColor}>
      {header}
      {content}
      {footer ? (
        <Box marginTop="auto" paddingBottom={bottom} backgroundColor="surface">
          {footer}
        </Box>
      ) : null}
    </Box>
  );
  if (!avoidKeyboard) return frame;

  // The keyboard covers the system's bar, so the room kept for that bar goes behind it.
  return (
    <KeyboardAvoidingView keyboardVerticalOffset={-bottom} style={styles.fill}>
      {frame}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
