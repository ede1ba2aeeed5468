import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { destinationCards } from '#sandbox/world/explore/destinationCards';
import { promotions } from '#sandbox/world/explore/promotions';
import { travellingNow } from '#sandbox/world/explore/travellingNow';
import { composePackage } from '#sandbox/world/packages/composePackage';
import { dealCards, findListing } from '#sandbox/world/packages/listings';
import { findPackage } from '#sandbox/world/packages/packages';

const ANIMATIONS = path.join(__dirname, '../../assets/animations');

/** What the explore home and its pages ask for. */
export function exploreRoutes({ api, web }: RouteTable) {
  api.post('packages', ({ world: { clock } }, { key, limit = 50 }: { key: string; limit?: number }) => {
    const one = findPackage(key);
    const found = one ? composePackage(one, clock) : findListing(key, limit, clock);
    return found ? success(found, INR) : { status: 'ERROR', message: 'There are no such trips' };
  });

  api.post(
    'packages/itineraries',
    ({ world: { clock } }, { limit, tags }: { limit: number; tags: string[] }) => {
      const cardsOf = (tag: string) => findListing(tag, limit, clock)?.filteredItineraries ?? [];
      return success(Object.fromEntries(tags.map((tag) => [tag, cardsOf(tag)])), INR);
    },
  );

  api.get('explore/destinations', ({ world: { clock } }) => success(destinationCards(clock), INR));
  api.get('explore/deals', ({ world: { clock } }) => success({ filteredItineraries: dealCards(clock) }, INR));
  api.get('explore/travelling-now', ({ world: { clock } }) => success(travellingNow(clock), INR));

  web.get('promotions/:name', ({ params: { name } }) => promotions[name]);

  web.get(
    'animations/:file{\\w+\\.json}',
    async ({ params: { file } }) => new Response(await readFile(path.join(ANIMATIONS, file))),
  );
}
