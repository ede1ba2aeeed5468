import { useEffect, useState } from 'react';
import type { ModalProps } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

import { CostingAnimation } from './CostingAnimation';

interface CostingAnimationModalProps extends ModalProps {
  /** Called by the back arrow and the hardware button. */
  onRequestClose: () => void;
}

const LINGER_MS = 1000;

/** Covers the screen while `visible`, and a second longer, in which the new itinerary is drawn beneath it. */
export function CostingAnimationModal({ visible = false, ...props }: CostingAnimationModalProps) {
  const [isOpen, setIsOpen] = useState(visible);
  if (visible && !isOpen) setIsOpen(true);

  useEffect(() => {
    if (visible || !isOpen) return;
    const timer = setTimeout(() => setIsOpen(false), LINGER_MS);
    return () => clearTimeout(timer);
  }, [visible, isOpen]);

  return (
    <Modal aria-label="Fetching prices" animationType="slide" {...props} visible={isOpen}>
      <Screen header={<Header leftAction={props.onRequestClose} />}>
        <CostingAnimation />
      </Screen>
    </Modal>
  );
}
