import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';

/** Films about the cities, for those who would rather see them first. */
export const preTripVideos = [
  {
    section: 'Cities',
    data: cities.flatMap(({ cityId, name, pictures }) => {
      const video = cityTips[cityId]?.video;
      if (!video) return [];
      return {
        data: {
          type: 'EXPERIENCE_VIDEO',
          title: video.title,
          widgetName: 'PRE_TRIP_VIDEO',
          data: {
            title: video.title,
            content: `A first look at ${name}.`,
            image: { uri: pictures[0] },
            videoLink: { vimeoId: video.id, previewImgUrl: pictures[0] },
            link: 'InfoCardModal',
            modalData: { title: video.title },
          },
        },
      };
    }),
  },
];
