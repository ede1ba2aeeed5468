/*
 * Shows the first few matches for the typed text, with rows below them that lead to the full
 * listings. A change of text starts a new load, and Loaded chooses between spinner, empty state
 * and rows. A pressed package goes through openFound, whereas the "See all" rows navigate by
 * themselves. The hotel row also depends on the shared list of cities in the root store.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { NoItineraries } from '#/features/shared/packageCards/NoItineraries';
import { useLoad } from '#/foundation/api/useLoad';
import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import {
  SCREEN_SEARCH_LISTING_CARDS_PAGE,
  SCREEN_SEARCH_TAB,
  SCREEN_STAY_SEARCH,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { Each } from '#/ui/common/errors/Each';
import { Entrance } from '#/ui/motion/Entrance';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { Spinner } from '#/ui/screen/Spinner';
import { CONSTANT_hotelIcon, CONSTANT_onVactionFaqIcon } from '#/ui/tokens/glyphNames';

import { openFound } from './openFound';
import { fetchFirstMatches, FIRST_MATCHES } from './requests';
import { SearchLineItem } from './SearchLineItem';

/**
 * Caps the rows even if the server sends more than the limit it was given.
 */
const MOST_ROWS = 6;

/** The first packages that match the text, and the ways to more. */
export function SearchResults({ text }: { text: string }) {
  // The abort handle is passed on to the request, which lets the load cancel the call for a text
  // that has been replaced.
  const matches = useLoad((abortHandle) => fetchFirstMatches(text, abortHandle), [text]);

  // SeeAllRows appears when the answer is exactly as long as the limit: 3 packages suggest that
  // there are more, while 2 are taken to be the whole result.
  return (
    <Loaded load={matches} loading={late(<Spinner />, text)} empty={late(<NoItineraries />)}>
      {(packages) => (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={inset}>
          <Each of={packages.slice(0, MOST_ROWS)}>
            {({ title, image, slug, type }) => {
              // The records mark a deal by their type, but openFound expects a flag, so the one is
              // turned into the other here.
              const isDeal = type === STAYCATION_VERSION;
              const open = () => openFound({ slug, isDeal });
              return <SearchLineItem text={title} image={image} isDeals={isDeal} onPress={open} />;
            }}
          </Each>
          {packages.length === FIRST_MATCHES && <SeeAllRows text={text} />}
        </ScrollView>
      )}
    </Loaded>
  );
}

/**
 * Content that fades in after a second, so that it doesn't flash between two letters. A new key starts the
 * wait again.
 */
const late = (content: ReactNode, key?: string) => (
  <Entrance key={key} delay={1000} duration={300} distance={0}>
    {content}
  </Entrance>
);

/**
 * Being an observer, it renders again when the cities arrive in the store after the text was
 * typed.
 */
const SeeAllRows = observer(function SeeAllRows({ text }: { text: string }) {
  // Case is ignored but spaces count: "ROME" matches a city labelled "Rome", "rome " doesn't. The
  // hotel search takes a single city id, so two cities of the same name yield no hotel row. A city
  // without a label matches nothing.
  const [city, ...namesakes] = rootStore.citiesStore.cities.filter(
    ({ label }) => label?.toLowerCase() === text.toLowerCase(),
  );
  return (
    <>
      <SearchLineItem
        text={seeAll('Packages')}
        icon={CONSTANT_onVactionFaqIcon}
        onPress={() => navigateTo(SCREEN_SEARCH_LISTING_CARDS_PAGE, { searchString: text })}
      />
      {city && namesakes.length === 0 && (
        <SearchLineItem
          text={seeAll('Hotels')}
          icon={CONSTANT_hotelIcon}
          onPress={() => navigateTo(SCREEN_STAY_SEARCH, { cityId: city.value, source: SCREEN_SEARCH_TAB })}
        />
      )}
    </>
  );
});

/**
 * Returns elements instead of a string so that the last word alone can be set in bold.
 */
const seeAll = (what: string) => (
  <>
    {'See all '}
    <Text variant="bodyStrong" color="textPrimary">
      {what}
    </Text>
  </>
);

const inset = { paddingHorizontal: 16, paddingBottom: 40 };
