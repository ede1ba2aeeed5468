/*
 * Makes the requests of the search screens and defines the shape of their answers. Both package
 * searches follow the same path: build the query, call with the caller's abort handle, pass the
 * reply through expectSuccess and read the records from it. The content of the suggestions page
 * goes through the shared page loader instead.
 */
import { fetchServerPage } from '#/features/shared/serverPage/fetchServerPage';
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_loadPackagesSearch, CONSTANT_loadPackagesSearchv2 } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import type { DealCard, PackageCard } from '#/stores/records/PackageCard';

export interface SearchTheme {
  readonly title: string;
  readonly image?: string;
  /** The slug of the theme's listing. */
  readonly searchQuery: string;
}

export interface SearchResort {
  readonly title: string;
  readonly image?: string;
  readonly slug: string;
  readonly isDeal?: boolean;
}

/** What the search offers before anything is typed. */
export interface SearchPageContent {
  readonly vacationTheme?: { readonly title?: string; readonly data?: readonly SearchTheme[] };
  readonly topResort?: { readonly title?: string; readonly data?: readonly SearchResort[] };
}

export interface FirstMatches {
  readonly nonDealItineraries?: readonly PackageCard[];
  readonly dealItineraries?: readonly DealCard[];
}

/**
 * Used as the limit of the request and again by SearchResults, which compares the number of
 * packages with it to decide on the "See all" rows. The two uses have to agree.
 */
export const FIRST_MATCHES = 3;
const PAGE_SIZE = 25;

export const fetchSearchPage = () => fetchServerPage<SearchPageContent>('mobile_search', {});

/**
 * Returns the list of nonDealItineraries from the reply and nothing else of it.
 */
export async function fetchFirstMatches(searchString: string, abortHandle: AbortController) {
  const path = withQuery(CONSTANT_loadPackagesSearchv2, { limit: FIRST_MATCHES, offset: 0, searchString });
  const { data } = expectSuccess(await apiCall<FirstMatches>(path, {}, 'GET', { abortHandle }));
  return readRecords(data?.nonDealItineraries);
}

/** Pages count from 0. Any page may have fewer packages than asked for; the end is an empty page. */
export async function searchPackages(searchString: string, page: number, abortHandle: AbortController) {
  // The offset counts pages, not packages: page 2 is sent as offset 2, not 50.
  const path = withQuery(CONSTANT_loadPackagesSearch, { limit: PAGE_SIZE, offset: page, searchString });
  const reply = expectSuccess(await apiCall<readonly PackageCard[]>(path, {}, 'GET', { abortHandle }));
  // The currency stands beside the data in the reply, not in the packages.
  return { packages: readRecords(reply.data), displayCurrency: reply.displayCurrency };
}
