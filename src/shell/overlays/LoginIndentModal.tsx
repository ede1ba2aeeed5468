import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { BottomSheet } from '#/ui/kit/BottomSheet';

interface LoginIndentModalProps {
  open?: boolean;
  onClose: () => void;
  message: string;
  params: object | null;
  /** Opens with `params` after the login. Without it the guest comes back to the screen beneath. */
  screen: string;
}

/** Invites a guest to sign in, and remembers where they wanted to go. */
export function LoginIndentModal({ open = false, onClose, message, params, screen }: LoginIndentModalProps) {
  const paramsAfterLogin = params ?? (screen ? {} : { goToPrevScreen: true });
  const passThrough = { params: { ...paramsAfterLogin }, screenName: screen };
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
