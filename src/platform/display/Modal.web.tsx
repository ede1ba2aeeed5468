import { use, useEffect, useRef, type Ref } from 'react';
import { Modal as AnimatedModal } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

import type { ModalProps } from './ModalProps';
import { ModalsHidden } from './ModalsHidden';

const NAMING = '[role=heading], [role$=group][aria-label], [role=progressbar][aria-label]';

/**
 * Leaves without an animation. While react-native-web's modal fades out it lets clicks through but still pulls the
 * focus back, which scrolls the page away under the pointer: the click is lost, and so is what is typed.
 */
export function Modal({
  visible: isWanted = true,
  animationType,
  statusBarStyle: _,
  children,
  ...props
}: ModalProps) {
  const visible = !use(ModalsHidden) && isWanted;
  const dialog = useRef<HTMLElement>(null);
  const { 'aria-label': name } = props;

  // Without a name of its own the dialog is called by what it holds first. That may come later than the dialog.
  useEffect(() => {
    if (name) return;
    const first = dialog.current?.querySelector(NAMING);
    const text = first?.ariaLabel ?? first?.textContent;
    if (text) dialog.current?.setAttribute('aria-label', text);
  });

  return (
    <AnimatedModal
      {...props}
      ref={dialog as Ref<never>}
      visible={visible}
      animationType={visible ? animationType : 'none'}
    >
      {/* As on phones. Without it a list in a modal that a list's row has opened counts as nested, and can't scroll. */}
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </AnimatedModal>
  );
}
