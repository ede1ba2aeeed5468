import { SCREEN_JOURNAL_DAY_SELECTOR, SCREEN_JOURNAL_IMAGE_PICKER } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { JournalPage } from '#/stores/records/Journal';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

import { JournalDayLines } from './JournalDayLines';

function openDay({ pageId: activePage, pageDateStr: pageTitle, title, info, stories }: JournalPage) {
  if (stories?.length) navigateTo(SCREEN_JOURNAL_DAY_SELECTOR, { activePage, pageTitle, title, info });
  else navigateTo(SCREEN_JOURNAL_IMAGE_PICKER, { activePage, activeStory: '' });
}

export function JournalDayGroup({ title, pages }: { title: string; pages: readonly JournalPage[] }) {
  if (pages.length === 0) return null;
  return (
    <Box gap={8} marginHorizontal={24} marginBottom={24}>
      <Text role="heading" variant="smallStrong" color="textMuted">
        {title}
      </Text>
      <Box borderRadius={4} backgroundColor="surface" {...CONSTANT_elevationFive}>
        <Each of={pages}>
          {(page, index) => <JournalDayCard page={page} isLast={index === pages.length - 1} />}
        </Each>
      </Box>
    </Box>
  );
}

function JournalDayCard({ page, isLast }: { page: JournalPage; isLast: boolean }) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={8}
      padding={16}
      borderBottomWidth={isLast ? 0 : 1}
      borderColor="divider"
      onPress={() => openDay(page)}
    >
      <JournalDayLines page={page} />
      <FontIcon name={CONSTANT_arrowRight} size={14} color={theme.colors.textDisabled} />
    </Touchable>
  );
}
