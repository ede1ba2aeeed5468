import { observer } from 'mobx-react-lite';
import { ActivityIndicator } from 'react-native';

import { isLoggingOut, logout } from '#/foundation/session/logout';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { TouchableProps } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

/** The back end is told first. On a bad network that can take a minute. */
export const LogOutButton = observer(function LogOutButton({ onPress, ...props }: TouchableProps) {
  const isBusy = isLoggingOut();
  return (
    <Touchable
      {...props}
      aria-label="Log out"
      aria-busy={isBusy}
      onPress={(event) => {
        logout();
        onPress?.(event);
      }}
    >
      {isBusy ? (
        <ActivityIndicator color={theme.colors.primary003} />
      ) : (
        <Text variant="semiBold" fontSize={14} color="primary003">
          Log out
        </Text>
      )}
    </Touchable>
  );
});
