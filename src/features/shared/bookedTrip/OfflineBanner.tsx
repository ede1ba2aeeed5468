/*
 * Shows a dark bar with an icon and a text while rootStore.appState.isConnected is false. As an
 * observer it renders again when that flag changes, so a screen can keep it in place and pass it
 * nothing.
 */
import { observer } from 'mobx-react-lite';

import { CONSTANT_noInernetText } from '#/foundation/constants/uiTexts';
import { rootStore } from '#/stores/rootStore';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_noInternetIcon } from '#/ui/tokens/glyphNames';

export const OfflineBanner = observer(function OfflineBanner() {
  // Null takes up no room, so no gap is left while there is a connection.
  if (rootStore.appState.isConnected) return null;
  return (
    <Row
      role="status"
      alignItems="center"
      gap={4}
      paddingVertical={12}
      paddingHorizontal={24}
      backgroundColor={CONSTANT_black1}
    >
      <FontIcon name={CONSTANT_noInternetIcon} size={13} color={CONSTANT_white} />
      <Text fontSize={13} lineHeight={17} color="textInverse">
        {CONSTANT_noInernetText}
      </Text>
    </Row>
  );
});
