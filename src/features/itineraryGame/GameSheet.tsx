/*
 * Lays out a bottom sheet with an icon, a title and an optional text in the middle, the caller's
 * buttons below them and a close button in the corner. It keeps no state: the caller decides
 * through `visible` whether it shows, and learns through `onClose` that it should be hidden.
 */
import type { ReactNode } from 'react';

import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface GameSheetProps {
  visible: boolean;
  /**
   * The height of the whole sheet, buttons included; 320 if left out.
   */
  height?: number;
  /** An information sign by default. */
  icon?: ReactNode;
  title: string;
  /**
   * Nothing is rendered for it when it is missing or empty.
   */
  text?: string;
  /**
   * Shared by the close button and the bottom sheet itself. The caller has to set `visible` to
   * false in it, since nothing here does so.
   */
  onClose: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** A question or a notice to the player. */
export function GameSheet({ visible, height = 320, icon, title, text, onClose, children }: GameSheetProps) {
  // Closing by dragging down is turned off. The close button is positioned absolutely and comes
  // last, so it takes no room from the content and lies above it.
  return (
    <BottomSheet visible={visible} height={height} closeOnDragDown={false} onClose={onClose}>
      <Column
        flex={1}
        alignItems="center"
        justifyContent="center"
        gap={8}
        paddingHorizontal={24}
        paddingTop={16}
      >
        <Box
          alignItems="center"
          justifyContent="center"
          width={56}
          height={56}
          marginBottom={8}
          borderRadius={28}
          backgroundColor="brandTint"
        >
          {icon ?? <Icon name="Fyi" width={26} fill="primary003" />}
        </Box>
        <Text role="heading" variant="heading" textAlign="center" color="textPrimary">
          {title}
        </Text>
        {text ? (
          <Text variant="body" textAlign="center" color="textSecondary">
            {text}
          </Text>
        ) : null}
      </Column>
      <Row gap={12} padding={16}>
        {children}
      </Row>
      <CloseButton position="absolute" top={12} left={12} width={32} height={32} onPress={onClose} />
    </BottomSheet>
  );
}
