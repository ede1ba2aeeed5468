/*
 * Shows the packages of one listing, with its introduction above them and its reviews and
 * questions below. The filters live in the page's state: the filter bar reports a change, the new
 * filters start another request, and the reply fills the list. The previous reply is kept
 * meanwhile, so the title, introduction and filter bar stay in place while loading strips stand in
 * for the packages. The full-screen animation is left for a load that has no reply to show yet.
 */
import { useRef, useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';

import type { Listing, ListingFilterState } from '#/features/listings/Listing';
import { fetchListing } from '#/features/listings/requests';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { NoItineraries } from '#/features/shared/packageCards/NoItineraries';
import { PackageListCard } from '#/features/shared/packageCards/PackageListCard';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PACKAGES_ITINERARY_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY, SCREEN_LISTING_PAGE } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { readRecords } from '#/foundation/utils/readRecords';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import type { PackageCard } from '#/stores/records/PackageCard';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { FaqSection } from '#/ui/common/faq/FaqSection';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { ListingIntro } from './ListingIntro';
import { ListingPageFilterBar, type FilterChange } from './ListingPageFilterBar';
import { Testimonial } from './Testimonial';

/**
 * One shared object, so the state starts from the same reference and every filter has a list whose
 * length can be read.
 */
const NO_FILTERS: ListingFilterState = { durations: [], hotelRatings: [], budgets: [] };

/** The packages of one destination or theme. */
export function ListingPageScreen({ route }: ScreenProps<'ListingPage'>) {
  // The params may be absent altogether, for instance when the route is opened without any; the
  // slug is then empty.
  const { slug = '', apiUrl } = route.params ?? {};
  // A link to another listing reuses the open route, and must not inherit its filters.
  return <ListingPage key={`${slug} ${apiUrl}`} slug={slug} apiUrl={apiUrl} />;
}

function ListingPage({ slug, apiUrl }: { slug: string; apiUrl?: string }) {
  const list = useRef<FlatList<PackageCard>>(null);
  const [filters, setFilters] = useState(NO_FILTERS);
  // A new filters object triggers the next load. Slug and address are no dependencies, as a change
  // to either remounts the page through its key.
  const {
    data: reply,
    isLoading,
    hasFailed,
    reload,
  } = useLoad((abortHandle) => fetchListing({ slug, apiUrl }, filters, abortHandle), [filters], {
    keepPreviousData: true,
  });

  // Replaces the values of one filter and leaves the others, so filters add up: 9-12 days and then
  // a 4.5+ rating are sent together.
  function applyFilters({ type, payload }: FilterChange) {
    // Goes back to the start without animation, before the list is emptied, so that the new
    // packages are seen from the first one.
    list.current?.scrollToOffset({ offset: 0, animated: false });
    // Applying an unchanged choice is taken as a wish to load again, so the same request is sent
    // once more.
    if (isDeepEqual(payload, filters[type])) void reload();
    else setFilters({ ...filters, [type]: payload });
  }

  // Without a reply there is no title to show and nothing to filter. After a first failure a retry
  // comes through here again.
  if (isLoading && !reply) {
    return (
      <Screen header={<Header />}>
        <LoadingAnimation />
      </Screen>
    );
  }

  // When the first load has failed there is no reply, so the page is drawn from empty records: the
  // introduction vanishes and the failure with its retry stands alone above the list.
  const listing = reply?.data ?? {};
  const campaign = listing.campaignDetails ?? {};
  const packages = readRecords(listing.filteredItineraries);
  // Emptied during a reload so that packages for the old filters aren't taken for the new result.
  // The reviews go with them, while the questions, and the coin widget that depends on the kept
  // packages, stay. An empty list thus has three meanings, told apart below: loading, failed, or
  // truly without a match.
  const shown = isLoading ? [] : packages;

  return (
    <Screen
      header={<Header title={campaign.name} />}
      footer={<ListingPageFilterBar filters={filters} slug={slug} applyFilters={applyFilters} />}
    >
      <FlatList
        aria-label="Packages"
        ref={list}
        data={shown}
        renderItem={({ item, index }) => (
          <PackageListCard
            item={item}
            index={index}
            displayCurrency={reply?.displayCurrency}
            onPress={openPackage}
          />
        )}
        initialNumToRender={4}
        ListHeaderComponent={
          <>
            <ListingIntro campaign={campaign} />
            {hasFailed && <LoadFailed onRetry={reload} />}
          </>
        }
        ListEmptyComponent={isLoading ? <LoadingCards /> : hasFailed ? null : <NoItineraries />}
        ListFooterComponent={
          <>
            <WidgetBoundary data={listing}>
              {shown.length > 0 && <Reviews listing={listing} />}
              <Questions listing={listing} />
            </WidgetBoundary>
            {packages.length > 0 && <FindCoinWidget />}
            <Box height={100} />
          </>
        }
      />
    </Screen>
  );
}

/**
 * Stands outside the component, so each card gets the same function on every render.
 */
function openPackage({ slug, title, regionCode }: PackageCard) {
  navigateTo(SCREEN_ITINERARY, { slug, itinerarySource: SCREEN_LISTING_PAGE });
  recordEvent(EVENT_PACKAGES_ITINERARY_SELECTED.name, { name: title, region: regionCode });
}

function LoadingCards() {
  return (
    <Column gap={16} marginTop={16}>
      <LoadingStrip height={346} />
      <LoadingStrip height={346} />
    </Column>
  );
}

/**
 * The heading names the region when the campaign has one, as in "Reviews from Italy travellers",
 * and is plain "Reviews" otherwise. Without reviews the heading is left out as well.
 */
function Reviews({ listing }: { listing: Listing }) {
  const testimonials = readRecords(listing.testimonials);
  const region = listing.campaignDetails?.region;
  if (testimonials.length === 0) return null;
  return (
    <Section title={region ? `Reviews from ${toDisplayCase(region)} travellers` : 'Reviews'}>
      <Testimonial testimonials={testimonials} />
    </Section>
  );
}

/**
 * Questions belong to the campaign and not to the packages, so they show even when the filters
 * leave no package.
 */
function Questions({ listing }: { listing: Listing }) {
  const questions = readRecords(listing.campaignDetails?.faqDetails);
  if (questions.length === 0) return null;
  return (
    <Section title="Frequently asked questions">
      <FaqSection list={questions} />
    </Section>
  );
}

/**
 * The common frame of reviews and questions. It draws its title unconditionally, so callers have
 * to check for content first.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Column gap={24} marginTop={24} paddingHorizontal={16}>
      <Text role="heading" variant="title" color="textPrimary">
        {title}
      </Text>
      {children}
    </Column>
  );
}
