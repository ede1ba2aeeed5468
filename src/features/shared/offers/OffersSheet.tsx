/*
 * Wraps whatever offers the caller passes in a full-screen modal with a header and a scrolling
 * body. The caller owns the visibility.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Header } from '#/ui/common/headers/Header';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Screen } from '#/ui/screen/Screen';

interface OffersSheetProps {
  visible: boolean;
  /**
   * Reached from the modal itself and from the header's close button. The sheet hides only once
   * the caller answers by passing `visible` as false.
   */
  onClose: () => void;
  children: ReactNode;
}

export function OffersSheet({ visible, onClose, children }: OffersSheetProps) {
  return (
    <FullScreenModal aria-label="Offers & coupons" visible={visible} onClose={onClose}>
      <Screen
        avoidKeyboard
        header={
          <Header
            hideBackArrow
            title="Offers & coupons"
            rightButtonElement={<CloseButton onPress={onClose} />}
          />
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </Screen>
    </FullScreenModal>
  );
}

/**
 * The gap separates the caller's direct children, so they need no margins between them.
 */
const styles = StyleSheet.create({ content: { gap: 24, padding: 16 } });
