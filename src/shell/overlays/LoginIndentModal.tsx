import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { BottomSheet } from '#/ui/kit/BottomSheet';

interface LoginIndentModalProps {
  open?: boolean;
  onClose: () => void;
  message: string;
  /** The parameters of `screen`, which opens after the login. */
  params: object | null;
  screen: string;
}

/** Invites a guest to sign in, and remembers where they wanted to go. */
export function LoginIndentModal({ open = false, onClose, message, params, screen }: LoginIndentModalProps) {
  const passThrough = { params: { ...(params ?? { goToPrevScreen: true }) }, screenName: screen };
  return (
    <BottomSheet aria-label="Log in or Sign up" visible={open} height={300} onClose={onClose}>
      <LoginRequiredPlaceholder
        message={message || 'Create your account or login to earn 50 QLM Coins for every referral'}
        params={{ deeplink: screen !== '', passThrough }}
        onPress={onClose}
      />
    </BottomSheet>
  );
}
