/*
 * Fetches the videos for both screens: those of a booked trip from an endpoint of their own, the
 * support and pre-trip ones as server pages. The three answers nest their items differently, and
 * the screens bring them into one shape.
 */
import { fetchServerPage } from '#/features/shared/serverPage/fetchServerPage';
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_postBookingVideoFeeds } from '#/foundation/constants/endpoints';
import type { InfoCardData } from '#/stores/records/TripFeedWidget';

import type { VideoFeedItem, VideoFeedSection } from './VideoFeed';

/**
 * Wraps a single item, which the screen unwraps to build its "For you" section.
 */
export interface TripVideo {
  readonly data?: VideoFeedItem;
}

/** A section whose cards have their fields one level deeper, in `data`. */
export type PreTripVideoSection = VideoFeedSection<{ readonly data?: InfoCardData }>;

/**
 * A reply that `expectSuccess` refuses rejects this promise, and the screen then does without
 * these videos.
 */
export async function fetchTripVideos(itineraryId: string) {
  const path = buildPath(CONSTANT_postBookingVideoFeeds, { itineraryId });
  return expectSuccess(await apiCall<readonly TripVideo[]>(path, {}, 'GET')).data;
}

export const fetchSupportVideos = () =>
  fetchServerPage<readonly VideoFeedSection[]>('mobile_support_videos', []);

export const fetchPreTripVideos = (pageName: string) =>
  fetchServerPage<readonly PreTripVideoSection[]>(pageName, []);
