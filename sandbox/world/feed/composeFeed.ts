import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';

import type { FeedContext, MakeWidget } from './widgets';
import {
  alerts,
  beforeYouGo,
  borders,
  checklist,
  cityTip,
  cityVideo,
  dayAhead,
  getReady,
  handyOnTheWay,
  howWasIt,
  journal,
  laterDays,
  needHelp,
  referFriends,
  tellUs,
  tellYourStory,
  tripView,
  tripViewLite,
  visas,
} from './widgets';

/** What the feed shows from top to bottom, at each stage of a trip. */
const feeds: Record<'PRETRIP' | 'ONTRIP' | 'COMPLETED' | 'CANCELLED', readonly MakeWidget[]> = {
  PRETRIP: [getReady, checklist, visas, tripView, beforeYouGo, cityTip, cityVideo, needHelp, referFriends],
  ONTRIP: [
    dayAhead,
    alerts,
    howWasIt,
    tripView,
    cityTip,
    handyOnTheWay,
    borders,
    laterDays,
    cityVideo,
    journal,
    checklist,
    tellUs,
    tripViewLite,
    referFriends,
  ],
  COMPLETED: [tellYourStory, journal, tripView, needHelp, referFriends],
  CANCELLED: [needHelp, referFriends],
};

export const composeFeed = (stage: keyof typeof feeds, context: FeedContext): readonly TripFeedWidget[] =>
  feeds[stage].map((makeWidget) => makeWidget(context)).filter((widget) => widget !== undefined);
