import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { cityTips } from '#sandbox/world/catalogue/cityTips';

/** A short film about each city of the trip. */
export const videoFeeds = ({ itinerary, iterCityByKey, cityById }: ItineraryDetail) =>
  itinerary.allCityKeys.flatMap((key) => {
    const city = cityById[iterCityByKey[key]?.cityId ?? 0];
    const video = cityTips[city?.cityId ?? 0]?.video;
    if (!city || !video) return [];
    return {
      data: {
        type: 'EXPERIENCE_VIDEO',
        title: video.title,
        widgetName: 'VIDEO_FEED',
        data: {
          title: video.title,
          content: `A first look at ${city.cityName}.`,
          image: { uri: city.image },
          videoLink: { vimeoId: video.id, previewImgUrl: city.image },
          link: 'InfoCardModal',
          modalData: { title: video.title },
        },
      },
    };
  });
