import { BottomSheet } from '#/ui/kit/BottomSheet';

import { EmailVerificationModal } from './EmailVerificationModal';

/** Asks for the e-mail address that a booking needs, from a user who has none. */
export function EmailVerificationSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <BottomSheet visible={visible} onClose={onClose} height={350} dragFromTopOnly closeOnDragDown={false}>
      <EmailVerificationModal onClose={onClose} />
    </BottomSheet>
  );
}
