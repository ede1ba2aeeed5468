import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { Animation } from '#/ui/animations/Animation';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_boat_animation } from '#/ui/tokens/animations';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

export interface LoginRequiredPlaceholderProps {
  message?: string;
  /** Given to the login screen. It comes back to this one unless told otherwise. */
  params?: RouteParams['AppLogin'];
  /** Shows the boat above the message. */
  illustration?: boolean;
  /** Called first. The login screen leaves it time to close a sheet. */
  onPress?: () => void;
}

const comeBack = { passThrough: { params: { goToPrevScreen: true } } };
const CLOSING_MS = 400;

/** Stands in for what only a signed-in user may see. */
export function LoginRequiredPlaceholder({
  message = 'Please login to access this screen',
  params = comeBack,
  illustration = true,
  onPress,
}: LoginRequiredPlaceholderProps) {
  const openLogin = () => navigateTo(SCREEN_APP_LOGIN, params);
  const press = () => {
    if (!onPress) return openLogin();
    onPress();
    setTimeout(openLogin, CLOSING_MS);
  };

  return (
    <Column flex={1} alignItems="center" justifyContent="center">
      {illustration && (
        <Box width={150} height={80}>
          <Animation source={CONSTANT_boat_animation} autoPlay />
        </Box>
      )}
      <Text
        width="80%"
        marginTop={24}
        marginBottom={32}
        fontSize={16}
        lineHeight={20}
        textAlign="center"
        color={CONSTANT_black1}
      >
        {message}
      </Text>
      <PrimaryButton
        text="Log in or Sign up"
        clickAction={press}
        buttonStyle={{ minWidth: 152, height: 40 }}
      />
    </Column>
  );
}
