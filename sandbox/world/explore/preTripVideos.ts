import type { PreTripVideoSection } from '#/features/videoFeeds/requests';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';

const filmed = cities.flatMap(({ cityId, name, regionCode, pictures: [image = ''] }) => {
  const video = cityTips[cityId]?.video;
  return video ? { ...video, name, regionCode, image } : [];
});

/** Videos of the cities, for those who would rather see them first. */
export const preTripVideos: readonly PreTripVideoSection[] = [
  {
    section: 'Close to home',
    data: filmed
      .filter(({ regionCode }) => regionCode !== 'eur')
      .map(({ id, title }) => ({ type: 'YOUTUBE_VIDEO', id, title, video_url: `https://youtu.be/${id}` })),
  },
  {
    section: 'Europe',
    data: filmed
      .filter(({ regionCode }) => regionCode === 'eur')
      .map(({ id, title, name, image }) => ({
        type: 'EXPERIENCE_VIDEO',
        title,
        widgetName: 'PRE_TRIP_VIDEO',
        data: {
          data: {
            title,
            content: `A first look at ${name}.`,
            image: { uri: image },
            videoLink: { vimeoId: id, previewImgUrl: image },
            link: 'InfoCardModal',
            modalData: { title },
          },
        },
      })),
  },
];
