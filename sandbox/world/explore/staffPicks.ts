import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { Clock } from '#sandbox/world/clock';
import { picture } from '#sandbox/world/picture';
import { toWishList } from '#sandbox/world/wishLists';

/** The parameters of a link to a wish list. */
export const staffPicks = (clock: Clock): RouteParams['WishList'] => ({
  title: 'OUR OWN WISHLIST',
  name: 'Where we would go',
  image: picture('island', 'staff-picks'),
  data: toWishList(
    {
      campaignItineraries: ['package-week-in-rome', 'package-krabi-by-boat', 'package-dunes-at-the-door'],
      hotels: { 1104: null },
    },
    clock,
  ),
});
