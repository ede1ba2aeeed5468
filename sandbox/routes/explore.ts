/*
 * Answers what the explore screens ask for: single packages, lists of cards, search results,
 * promotions and animations. Most replies are composed on request from the sandbox's packages and
 * the world's clock, so their dates move with that clock. Nothing here changes the world.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import type { ListingRequest } from '#/features/listings/Listing';
import type { FirstMatches } from '#/features/search/requests';
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { destinationCards } from '#sandbox/world/explore/destinationCards';
import { promotions } from '#sandbox/world/explore/promotions';
import { travellingNow } from '#sandbox/world/explore/travellingNow';
import { composePackage } from '#sandbox/world/packages/composePackage';
import { dealCards, findListing } from '#sandbox/world/packages/listings';
import { findPackage, toDealCard, toPackageCard } from '#sandbox/world/packages/packages';
import { searchPackages } from '#sandbox/world/packages/searchPackages';

/**
 * Counted from this file's own folder, so moving the file means changing the path.
 */
const ANIMATIONS = path.join(__dirname, '../../assets/animations');

/** The items of one page. `offset` is the page's number, not an item's. */
function pageOf<Item>(items: readonly Item[], { limit = '25', offset = '0' }: Record<string, string>) {
  // With a limit of 10, offset 2 starts at item 20 and ends before item 30. A page past the end is
  // empty.
  const start = Number(offset) * Number(limit);
  return items.slice(start, start + Number(limit));
}

/** The explore home, and the pages and lists that it leads to. */
export function exploreRoutes({ api, web }: RouteTable) {
  api.post('packages', ({ world: { clock } }, request: ListingRequest) => {
    // One route serves both kinds of key. A package of that name wins, and only if there is none
    // is the key looked up as a listing.
    const one = findPackage(request.key);
    const found = one ? composePackage(one, clock) : findListing(request, clock);
    return found ? success(found, INR) : { status: 'ERROR', message: 'There are no such trips' };
  });

  api.post(
    'packages/itineraries',
    ({ world: { clock } }, { limit, tags }: { limit: number; tags: string[] }) => {
      // A tag without a listing gets an empty list, so one unknown tag doesn't spoil the reply for
      // the others.
      const cardsOf = (tag: string) => findListing({ key: tag, limit }, clock)?.filteredItineraries ?? [];
      return success(Object.fromEntries(tags.map((tag) => [tag, cardsOf(tag)])), INR);
    },
  );

  api.get('packages/search', ({ world: { clock }, query }) => {
    const { packages } = searchPackages(query.searchString ?? '');
    return success(
      pageOf(packages, query).map((one) => toPackageCard(one, clock)),
      INR,
    );
  });

  api.get('packages/search/v2', ({ world: { clock }, query }) => {
    const { packages, deals } = searchPackages(query.searchString ?? '');
    // Packages and deals are cut separately with the same limit and offset, so a page with a limit
    // of 25 can hold up to 50 cards, and one list may run out before the other.
    return success(
      {
        nonDealItineraries: pageOf(packages, query).map((one) => toPackageCard(one, clock)),
        dealItineraries: pageOf(deals, query).map((one) => toDealCard(one, clock)),
      } satisfies FirstMatches,
      INR,
    );
  });

  api.get('explore/destinations', ({ world: { clock } }) => success(destinationCards(clock), INR));
  api.get('explore/deals', ({ world: { clock } }) => success({ filteredItineraries: dealCards(clock) }, INR));
  api.get('explore/travelling-now', ({ world: { clock } }) => success(travellingNow(clock), INR));

  web.get('promotions/:name', ({ params: { name } }) => promotions[name]);

  // The pattern allows letters, digits and underscores before `.json`. It takes no slash or
  // further dot, so the joined path stays within the animations folder.
  web.get(
    'animations/:file{\\w+\\.json}',
    async ({ params: { file } }) => new Response(await readFile(path.join(ANIMATIONS, file))),
  );
}
