import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { CONSTANT_journalFailureMessages } from '#/foundation/constants/uiTexts';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_gearIcon } from '#/ui/tokens/glyphNames';

/** Closes its screen when the traveller returns from the settings, so that the next opening asks again. */
export function ImagePermissionDeniedView() {
  const navigation = useNavigation();

  useEffect(() => {
    // Closing the system's permission dialog makes the app active, too. That may be reported late, and
    // doesn't count.
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && hasLeft && navigation.isFocused()) navigation.goBack();
      hasLeft = state !== 'active';
    });
    return () => subscription.remove();
  }, [navigation]);

  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap={24} padding={32}>
      <Text variant="body" textAlign="center" color="textSecondary">
        {CONSTANT_journalFailureMessages.userDeniedImagePermission()}
      </Text>
      <ActionButton
        text="Go To Settings"
        textColor={CONSTANT_white}
        icon={CONSTANT_gearIcon}
        iconSize={16}
        action={() => OpenAppSettings.open()}
      />
    </Box>
  );
}
