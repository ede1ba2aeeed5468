/*
 * Draws the fixed head of the list: the planner's banner, a line of text between two rules, and a
 * field that looks like a search box but only leads to the packages. Each of the two large areas
 * navigates first and then records its own event. The component has no props and is memoized, so a
 * new render of the list leaves it alone.
 */
import { memo } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import {
  EVENT_EXPLORE_SEARCH_PLACE_CLICKED,
  EVENT_PDG_APP_START_PLANNING,
} from '#/foundation/constants/analyticsEvents';
import { SCREEN_PACKAGES_LISTING, SCREEN_PDG, SCREEN_ULTIMATE_MENU } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade2, CONSTANT_shade4 } from '#/ui/tokens/colors';

import { PdgEntryPoint } from './PdgEntryPoint';

/** What stands at the top of the page, whatever the back end sends. */
export const ExploreTop = memo(function ExploreTop() {
  return (
    <Box marginBottom={40}>
      <Touchable
        role="link"
        aria-label="Plan a trip"
        activeOpacity={0.9}
        onPress={() => {
          // The event belongs to this press alone. The account button inside the banner goes to
          // the menu through `openUltimateMenu` and records nothing here.
          navigateTo(SCREEN_PDG);
          recordEvent(EVENT_PDG_APP_START_PLANNING.name);
        }}
      >
        <PdgEntryPoint openUltimateMenu={() => navigateTo(SCREEN_ULTIMATE_MENU)} />
      </Touchable>
      <Row alignItems="center" justifyContent="center" gap={12} marginVertical={24}>
        <Rule />
        <Text fontSize={14} color={CONSTANT_black2}>
          Want to explore packages?
        </Text>
        <Rule isMirrored />
      </Row>
      <Touchable
        flexDirection="row"
        alignItems="center"
        gap={12}
        height={44}
        marginHorizontal={16}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={22}
        borderColor={CONSTANT_shade4}
        onPress={() => {
          // Nothing is typed on this page. The destination is picked on the screen that opens.
          navigateTo(SCREEN_PACKAGES_LISTING);
          recordEvent(EVENT_EXPLORE_SEARCH_PLACE_CLICKED.name);
        }}
      >
        <Icon name="Search" width={16} fill={CONSTANT_black2} />
        <Text variant="semiBold" fontSize={15} color={CONSTANT_black1}>
          Pick your destination
        </Text>
      </Touchable>
    </Box>
  );
});

/** A short line that ends in a dot beside the text. */
function Rule({ isMirrored = false }: { isMirrored?: boolean }) {
  // Reversing the row moves the dot to the other end. The left rule is drawn as line, then dot,
  // and the mirrored one as dot, then line, so both dots are next to the text.
  return (
    <Row alignItems="center" flexDirection={isMirrored ? 'row-reverse' : 'row'}>
      <Box width={32} height={1} backgroundColor={CONSTANT_shade2} />
      <Box width={5} height={5} borderRadius={2.5} backgroundColor={CONSTANT_shade2} />
    </Row>
  );
}
