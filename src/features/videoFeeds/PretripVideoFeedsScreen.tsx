/*
 * Loads the page that the route names and hands the load to `VideoPage`, after bringing its items
 * into the shape that the shared list expects.
 */
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';

import { fetchPreTripVideos } from './requests';
import type { VideoFeedSection } from './VideoFeed';
import { VideoPage } from './VideoPage';

/** A page of videos for those who haven't chosen a trip yet. */
export function PretripVideoFeedsScreen({ route }: ScreenProps<'PretripVideoFeedsScreen'>) {
  const { queryValue = '', title } = route.params ?? {};
  // Without a page name the load stays disabled, so nothing is requested.
  const load = useLoad(() => loadSections(queryValue), [queryValue], { enabled: !!queryValue });
  return <VideoPage title={title} load={load} />;
}

async function loadSections(pageName: string): Promise<VideoFeedSection[]> {
  // An item `{ title, data: { data: card } }` becomes `{ title, data: card }`. The card's own
  // title isn't copied up, so the search doesn't see it.
  return readRecords(await fetchPreTripVideos(pageName)).map(({ section, data }) => ({
    section,
    data: readRecords(data).map((item) => ({ ...item, data: item.data?.data })),
  }));
}
