/*
 * Fills SimpleHeader with a logo on the left and two buttons on the right, and leaves its title
 * empty. The navigation prop is merely handed on to SimpleHeader; the buttons go through
 * navigateTo instead and so need no props. "Status" leads to the itinerary phase screen, and the
 * user icon to the menu.
 */
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_drawerEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY_PHASE, SCREEN_ULTIMATE_MENU } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SimpleHeader, type SimpleHeaderProps } from '#/ui/common/headers/SimpleHeader';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_compassIcon, CONSTANT_userIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_qlmLogo } from '#/ui/tokens/images';

/** Heads every tab of a booked trip. */
export function PostBookingHeader({ navigation }: Pick<SimpleHeaderProps, 'navigation'>) {
  return (
    <SimpleHeader
      title=""
      navigation={navigation}
      LeftButton={<PostBookingLogo />}
      RightButton={<Buttons />}
    />
  );
}

/**
 * The logo keeps its proportions within 150 by 22, and any spare width falls to its right. Its
 * left edge thus stays at the margin of 24, which matches the right margin of Buttons.
 */
function PostBookingLogo() {
  return (
    <Picture
      source={CONSTANT_qlmLogo}
      contentFit="contain"
      contentPosition="left"
      accessibilityLabel="Quilmora"
      style={{ width: 150, height: 22, marginLeft: 24 }}
    />
  );
}

function Buttons() {
  // Records the click before it navigates. The "Status" button beside it navigates without
  // recording anything here.
  const openMenu = () => {
    recordEvent(CONSTANT_drawerEvents.event, { click: CONSTANT_drawerEvents.click.openDrawer });
    navigateTo(SCREEN_ULTIMATE_MENU);
  };
  // The menu button holds nothing but an icon, so its aria-label gives screen readers a name.
  // "Status" has its visible text for that.
  return (
    <Row alignItems="center" gap={18} marginRight={24}>
      <Touchable
        flexDirection="row"
        alignItems="center"
        gap={4}
        paddingVertical={6}
        paddingHorizontal={8}
        borderRadius={16}
        backgroundColor="#F2F6F5"
        onPress={() => navigateTo(SCREEN_ITINERARY_PHASE)}
      >
        <FontIcon name={CONSTANT_compassIcon} size={14} color={theme.colors.primary004} />
        <Text variant="smallStrong" color="primary004">
          Status
        </Text>
      </Touchable>
      <Touchable aria-label="Menu" onPress={openMenu}>
        <FontIcon name={CONSTANT_userIcon} size={24} color={theme.colors.neutral004} />
      </Touchable>
    </Row>
  );
}
