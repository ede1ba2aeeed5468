/*
 * Produces the films and cards that help travellers: a video entry for the cities of one trip, and
 * a fixed list of support sections. The trip part follows the itinerary's ordered city keys
 * through two lookups, to the city and to its tips, and wraps both in an experience entry. The
 * fixed part is built once, when the module loads, and uses a small helper for its instruction
 * cards.
 */
import type { VideoFeedSection } from '#/features/videoFeeds/VideoFeed';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { picture } from '#sandbox/world/picture';

/** A short film about each city of the trip. */
export const videoFeeds = ({ itinerary, iterCityByKey, cityById }: ItineraryDetail) =>
  itinerary.allCityKeys.flatMap((key) => {
    const city = cityById[iterCityByKey[key]?.cityId ?? 0];
    const video = cityTips[city?.cityId ?? 0]?.video;
    // An empty array adds nothing to a flatMap, so a city that is unknown or has no video in the
    // tips is left out. The feed can be shorter than the list of keys, but it keeps their order.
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

/**
 * Title, text and image go in twice, for the card and for the modal that it opens. The bullet
 * points stand only in the modal.
 */
const howTo = (title: string, content: string, uri: string, ...bulletedList: string[]) => {
  const image = { uri };
  return {
    type: 'INFO_CARD',
    title,
    widgetName: 'SUPPORT_VIDEO',
    data: {
      title,
      content,
      image,
      link: 'InfoCardModal',
      modalData: { title, content, image, bulletedList },
    },
  };
};

/** For every trip the same. */
export const supportVideos: readonly VideoFeedSection[] = [
  {
    section: 'Get to know the app',
    data: [
      howTo(
        'Your vouchers offline',
        'Open them once, and they stay with you.',
        picture('flight', 'vouchers'),
        'Go to Vouchers',
        'Open the voucher',
        'Show it, with or without a network',
      ),
      howTo(
        'Ask at any hour',
        'Somebody who knows your trip answers.',
        picture('hotel', 'reception'),
        'Go to Support',
        'Write',
      ),
    ],
  },
  {
    section: 'Films',
    data: [
      { type: 'YOUTUBE_VIDEO', id: 1, title: 'Arriving on an island', video_url: 'https://youtu.be/310049' },
      { type: 'YOUTUBE_VIDEO', id: 2, title: 'A day at the beach', video_url: 'https://youtu.be/310040' },
    ],
  },
];
