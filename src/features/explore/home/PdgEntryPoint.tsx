/*
 * Draws the banner of the trip planner: a row with the logo and the account button, and below it
 * an animation that starts by itself. It knows nothing of navigation, as its parent passes in what
 * the account button does and wraps the rest in a touchable.
 */
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { getDeviceBasedHeight } from '#/ui/common/utils/getDeviceBasedHeight';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_pdgEntryPointAnimation } from '#/ui/tokens/animations';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_userIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_qlmLogoWhite } from '#/ui/tokens/images';

import { NIGHT } from './statusBarColor';

/**
 * The invitation to the trip planner. Its parent opens the planner when anything but the account button is
 * pressed.
 */
export function PdgEntryPoint({ openUltimateMenu }: { openUltimateMenu: () => void }) {
  // The background is the colour that `statusBarColor` gives up to an offset of 300, so the banner
  // and the status bar look like one surface until the page is scrolled.
  return (
    <Box backgroundColor={NIGHT}>
      <Row alignItems="center" justifyContent="space-between" paddingVertical={12} paddingHorizontal={16}>
        <SmartImage
          source={CONSTANT_qlmLogoWhite}
          accessibilityLabel="Quilmora"
          resizeMode="contain"
          style={{ width: 117, height: 28 }}
        />
        <Touchable aria-label="Account" onPress={openUltimateMenu}>
          <FontIcon name={CONSTANT_userIcon} size={24} color={CONSTANT_white} />
        </Touchable>
      </Row>
      <Box height={getDeviceBasedHeight(326)}>
        <Animation source={CONSTANT_pdgEntryPointAnimation} autoPlay />
      </Box>
    </Box>
  );
}
