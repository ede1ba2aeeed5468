/*
 * Fills the search tab with themes in a horizontal strip and resorts in a vertical list, as long
 * as no text has been typed. Each of the two blocks is left out when the content lacks it, and the
 * coin widget follows in either case. A theme opens a listing by its slug, while a resort goes
 * through openFound like a search result does.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { SCREEN_LISTING_PAGE } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { readRecords } from '#/foundation/utils/readRecords';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import { openFound } from './openFound';
import type { SearchPageContent, SearchTheme } from './requests';
import { SearchLineItem } from './SearchLineItem';
import { SearchThumbnail } from './SearchThumbnail';

/** The themes and resorts that the company has picked. */
export function SearchSuggestions({ content: { vacationTheme, topResort } }: { content: SearchPageContent }) {
  // The rows and the test for the last border must use this same array. With 4 resorts the row at
  // index 3 goes without a border; the length of the raw data could differ from what readRecords
  // returns.
  const resorts = readRecords(topResort?.data);
  // The search box has the keyboard open, and by default a scroll view would spend the first tap
  // on closing it. "handled" lets that tap reach the row, and the nested strip needs the setting
  // as well.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" style={styles.page}>
      {vacationTheme ? (
        <SearchSection title={vacationTheme.title}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.strip}
          >
            <Each of={vacationTheme.data}>{(one) => <ThemeCard {...one} />}</Each>
          </ScrollView>
        </SearchSection>
      ) : null}
      {topResort ? (
        <SearchSection title={topResort.title}>
          <Box paddingHorizontal={16}>
            <Each of={resorts}>
              {(resort, index) => (
                <SearchLineItem
                  text={resort.title}
                  image={resort.image}
                  noBorder={index === resorts.length - 1}
                  onPress={() => openFound(resort)}
                />
              )}
            </Each>
          </Box>
        </SearchSection>
      ) : null}
      <FindCoinWidget />
    </ScrollView>
  );
}

/**
 * Adds no horizontal padding around the children, so they bring their own. That lets the theme
 * strip scroll up to the edges of the screen while its heading keeps a margin of 16. Without a
 * title the heading is omitted and the children remain.
 */
function SearchSection({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <Column gap={12} marginBottom={8} paddingVertical={16} backgroundColor="surface">
      {title ? (
        <Text role="heading" variant="subheading" marginHorizontal={16} color="textPrimary">
          {title}
        </Text>
      ) : null}
      {children}
    </Column>
  );
}

/**
 * Its searchQuery is handed to the listing page as the slug, not as a text to search for.
 */
function ThemeCard({ title, image, searchQuery }: SearchTheme) {
  return (
    <Touchable
      role="link"
      alignItems="center"
      gap={8}
      onPress={() => navigateTo(SCREEN_LISTING_PAGE, { slug: searchQuery, apiUrl: '' })}
    >
      <SearchThumbnail image={image} size={80} />
      {title ? <Text color="textPrimary">{title}</Text> : null}
    </Touchable>
  );
}

/**
 * The padding of the strip belongs to its scrolling content, so the cards start 16 from the edge
 * yet aren't cut off there when they move.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.colors.surfaceMuted },
  strip: { gap: 16, paddingHorizontal: 16 },
});
