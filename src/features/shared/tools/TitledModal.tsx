/*
 * Lays out a full-screen modal as a header bar above the given children. One onClose serves both
 * the header's button and the modal's own way of closing, and the caller must answer it by
 * changing isVisible, since no state is kept here.
 */
import type { ReactNode } from 'react';

import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Screen } from '#/ui/screen/Screen';

import { ModalHeaderBar } from './ModalHeaderBar';

interface TitledModalProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A white page over the screen, under a title and a close button. */
export function TitledModal({ title, isVisible, onClose, children }: TitledModalProps) {
  return (
    <FullScreenModal aria-label={title} visible={isVisible} onClose={onClose}>
      <Screen>
        <ModalHeaderBar title={title} leftButtonAction={onClose} />
        {children}
      </Screen>
    </FullScreenModal>
  );
}
