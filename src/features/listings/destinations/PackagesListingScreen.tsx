/*
 * Shows destinations and themes on three pages that can be swiped or chosen by tab, all narrowed
 * by one search text. The destinations come from the packages store and are loaded only when it
 * holds none; the themes are built in. The scroll position is the source of the active page: a tab
 * press merely scrolls the pager, and the scroll events then mark the tab. Pressing a tile opens
 * its listing, or the stay search for the Maldives, and records the choice.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_SEARCH_PLACES_CARD_CLICKED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_LISTING_PAGE, SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { SearchBox } from '#/ui/common/forms/SearchBox';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { SidePage } from '#/ui/common/pages/SidePage';
import { OutlinedTab } from '#/ui/common/tabs/OutlinedTab';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { PACKAGE_THEMES } from './PACKAGE_THEMES';
import { PackageList } from './PackageList';
import type { PackageTile } from './PackageTile';

/**
 * Tiles with this region code skip the package listing and open the stay search for this city.
 */
const MALDIVES = { regionCode: 'mle', cityId: 49 };

/** Where to go: destinations and themes, each leading to its packages. */
export const PackagesListingScreen = observer(function PackagesListingScreen({ navigation }: ScreenProps) {
  const { width } = useWindowSize();
  const pager = useRef<ScrollView>(null);
  const [activePage, setActivePage] = useState(0);
  const [search, setSearch] = useState('');
  // Read from the store on each render, not from the result of the load. The component has to stay
  // an observer, or the countries would not appear once the store receives them.
  const countries = readRecords(rootStore.packagesStore.packagesCountryList);
  const { isLoading, hasFailed, reload } = useLoad(loadCountries, [], { enabled: countries.length === 0 });

  const matches = ({ name }: PackageTile) => matchesSearchText(search, name);
  const destinations = countries.filter(matches);
  // The themes need no request, but are held back while the countries load, so that the pages fill
  // together instead of showing half of "All" first.
  const themes = isLoading ? [] : PACKAGE_THEMES.filter(matches);
  // Nothing is said while loading, since an empty list doesn't yet mean that there is no data.
  const nothing = isLoading ? null : <EmptyState text={search ? 'Search not found' : 'No data'} />;
  const failure = hasFailed ? <LoadFailed onRetry={reload} /> : null;
  // A failed load wins over "No data", which would be untrue then. The "All" page also gets the
  // failure as its footer: the themes keep that grid from being empty, so its placeholder would
  // not show. The grid shows either the placeholder or the footer, so the failure never appears
  // twice.
  const noDestinations = failure ?? nothing;
  const pages = [
    { name: 'All', items: [...themes, ...destinations], placeholder: noDestinations, footer: failure },
    { name: 'Destinations', items: destinations, placeholder: noDestinations },
    { name: 'Themes', items: themes, placeholder: nothing },
  ];

  // The nearest page counts as active, so the tab changes halfway through a swipe. The coin widget
  // may stand behind the three pages as a fourth without a tab: at a width of 390 its offset of
  // 1170 gives 3, which is capped to 2, and "Themes" stays marked.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setActivePage(Math.min(Math.round(nativeEvent.contentOffset.x / width), pages.length - 1));

  return (
    <Screen avoidKeyboard>
      <SearchBox
        text={search}
        textPlaceholder="Search"
        onChangeText={setSearch}
        onClear={() => setSearch('')}
        onBackPress={() => navigation.goBack()}
      />
      <Row role="tablist" gap={8} paddingHorizontal={16} paddingBottom={8}>
        {pages.map(({ name }, index) => (
          <OutlinedTab
            key={name}
            name={name}
            active={index === activePage}
            onPress={() => pager.current?.scrollTo({ x: index * width })}
          />
        ))}
      </Row>
      <LoadingLine isVisible={isLoading} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        {pages.map(({ name, ...page }, index) => (
          <SidePage key={name} width={width} height="100%" isOpen={index === activePage}>
            <PackageList {...page} onSelect={openTile} />
          </SidePage>
        ))}
        {countries.length > 0 && rootStore.gamesStore.findAndClickGameStarted && (
          <Box width={width}>
            <FindCoinWidget />
          </Box>
        )}
      </ScrollView>
    </Screen>
  );
});

/**
 * The store answers with a flag, so a load without success is turned into an error here; otherwise
 * the screen would take it for a finished load and show "No data".
 */
async function loadCountries() {
  const hasCome = await rootStore.packagesStore.getPackagesCountryList();
  if (!hasCome) throw new Error('The destinations could not be loaded');
}

/**
 * Themes and destinations keep the slug of their listing in different fields, and are recorded
 * differently, too: a theme by its name, a destination by its region code.
 */
function openTile({ type, name, slug, regionCode, preTripSlugUrl }: PackageTile) {
  const isTheme = type === 'THEME';
  if (regionCode === MALDIVES.regionCode) navigateTo(SCREEN_STAY_SEARCH, { cityId: MALDIVES.cityId });
  else navigateTo(SCREEN_LISTING_PAGE, { slug: isTheme ? slug : preTripSlugUrl, apiUrl: '' });
  recordEvent(EVENT_SEARCH_PLACES_CARD_CLICKED.name, isTheme ? { theme: name } : { region: regionCode });
}
