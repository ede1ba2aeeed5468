import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';

import { fetchSupportVideos, fetchTripVideos } from './requests';
import type { VideoFeedSection } from './VideoFeed';
import { VideoPage } from './VideoPage';

/** The videos chosen for a booked trip, and then those for everybody. */
export function VideoFeedsScreen({ route }: ScreenProps<'VideoFeeds'>) {
  const itineraryId = route.params?.itineraryId;
  return <VideoPage load={useLoad(() => loadSections(itineraryId), [itineraryId])} />;
}

/** A request that fails only costs its own sections, as long as the other has brought some. */
async function loadSections(itineraryId?: string): Promise<VideoFeedSection[]> {
  const outcomes = await Promise.allSettled([loadForYou(itineraryId), fetchSupportVideos()]);
  const sections = outcomes.flatMap((one) => (one.status === 'fulfilled' ? readRecords(one.value) : []));
  const failure = outcomes.find((one) => one.status === 'rejected');
  if (failure && sections.length === 0) throw failure.reason;

  return sections.map(({ section, data }) => ({
    section,
    data: readRecords(data).map((item) => ({ ...item, title: item.title || item.data?.title })),
  }));
}

async function loadForYou(itineraryId?: string): Promise<VideoFeedSection[]> {
  const videos = itineraryId ? readRecords(await fetchTripVideos(itineraryId)) : [];
  return videos[0]?.data ? [{ section: 'For you', data: videos.flatMap(({ data }) => data ?? []) }] : [];
}
