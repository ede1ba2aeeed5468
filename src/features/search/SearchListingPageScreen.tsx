/*
 * Lists the packages that match the route's search text and fetches further pages as the reader
 * nears the end of the list. The page number drives the load: raising it asks for the next page,
 * and a successful answer is appended to the packages kept in state. The list draws that growing
 * array, while the load's own data serves to tell whether the latest page still held anything.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { NoItineraries } from '#/features/shared/packageCards/NoItineraries';
import { PackageListCard } from '#/features/shared/packageCards/PackageListCard';
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { PackageCard } from '#/stores/records/PackageCard';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { Box } from '#/ui/primitives/Box';
import { Loaded } from '#/ui/screen/Loaded';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';

import { openFound } from './openFound';
import { searchPackages } from './requests';

/** All packages that match a text, page by page. */
export function SearchListingPageScreen({ route }: ScreenProps<'SearchListingPage'>) {
  // A missing text becomes an empty one, for which Matches doesn't load. The text is also the key
  // of Matches, so another text starts again at page 0 with no packages.
  const searchString = route.params?.searchString ?? '';
  return (
    <Screen header={<Header title="Holiday packages" />}>
      <Matches key={searchString} searchString={searchString} />
    </Screen>
  );
}

function Matches({ searchString }: { searchString: string }) {
  const [page, setPage] = useState(0);
  const [packages, setPackages] = useState<readonly PackageCard[]>([]);
  const [displayCurrency, setDisplayCurrency] = useState<string>();
  // The text needn't be a dependency, because the key keeps it constant for as long as one Matches
  // is mounted.
  const latest = useLoad((abortHandle) => searchPackages(searchString, page, abortHandle), [page], {
    enabled: searchString !== '',
    keepPreviousData: true,
    // Appending keeps the pages in order because the next page isn't requested until this one has
    // arrived.
    onSuccess(found) {
      setPackages((before) => [...before, ...found.packages]);
      // The empty page at the end may name no currency.
      if (found.packages.length > 0) setDisplayCurrency(found.displayCurrency);
    },
  });
  const { data, isLoading, hasFailed, reload } = latest;
  // A short page doesn't end the paging, an empty one does: after pages of 25, 7 and 0 packages
  // there is no fourth request. A failed page stops it too, so that scrolling can't skip that
  // page; the retry asks for the same one.
  const mayHaveMore = !isLoading && !hasFailed && !!data?.packages.length;

  // Loaded receives the collected packages in place of the latest page, so the empty page at the
  // end doesn't pass for an empty search.
  return (
    <Loaded load={{ ...latest, data: packages }} loading={<LoadingAnimation />} empty={<NoItineraries />}>
      {() => (
        <FlatList
          aria-label="Packages"
          data={packages}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <PackageListCard
              item={item}
              index={index}
              displayCurrency={displayCurrency}
              onPress={openFound}
            />
          )}
          initialNumToRender={4}
          onEndReachedThreshold={10}
          onEndReached={() => mayHaveMore && setPage(page + 1)}
          ListFooterComponent={
            <Box paddingVertical={16}>
              {isLoading && <Spinner />}
              {hasFailed && <LoadFailed onRetry={reload} />}
            </Box>
          }
        />
      )}
    </Loaded>
  );
}
