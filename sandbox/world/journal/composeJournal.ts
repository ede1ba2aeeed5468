import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { JournalDocument, JournalStory } from '#/stores/records/Journal';
import { ORIGIN } from '#sandbox/frame/origin';
import { toDayAndMonth, toLongDay } from '#sandbox/world/dates';

import type { Journal, Story } from './Journal';
import { isWritten } from './Journal';

function toStory(story: Story, cityImage: string | undefined): JournalStory {
  const { storyId, title, richText, images, suggestion } = story;
  if (!isWritten(story)) {
    const { title: subject = '', imageUrl = cityImage } = suggestion ?? {};
    return { storyId, initialized: false, title: subject, defaultCoverImage: { imageUrl } };
  }
  return {
    storyId,
    initialized: true,
    title,
    richText,
    url: `#${storyId}`,
    coverImage: images[0],
    images: Object.fromEntries(images.map((image) => [image.imageId, image])),
  };
}

/** A page for each day of the trip, with the stories and with what one could write about. */
export function composeJournal(
  journal: Journal,
  trip: ItineraryDetail,
  owner: string,
  today: number,
): JournalDocument {
  const stays = trip.itinerary.allCityKeys.flatMap((key) => trip.iterCityByKey[key] ?? []);
  const { journalId, title, desc, begunAt, publishedAt, stories } = journal;

  const pages = stays.flatMap(({ cityId, allDayKeys }) =>
    allDayKeys.map((pageId) => {
      const { dayTs = 0, dayNum = 0 } = trip.iterDayByKey[pageId] ?? {};
      const city = trip.cityById[cityId];
      const ofDay = stories.filter((story) => story.pageId === pageId);
      return {
        pageId,
        dayCompleted: dayTs < today,
        pageDate: toLongDay(dayTs),
        pageDateStr: `Day ${dayNum}`,
        title: city?.cityName,
        info: ofDay.flatMap(({ suggestion }) => suggestion?.title ?? []).join(', ') || 'A day of your own',
        stories: ofDay.map((story) => toStory(story, city?.image)),
      };
    }),
  );

  return {
    journalId,
    initialized: true,
    sugTitle: `${trip.itinerary.title}, as it was`,
    sugTitleLength: 60,
    sugDesc: 'Who came along, and what will you never forget?',
    sugDescLength: 200,
    journal: {
      title,
      desc,
      coverImage: { imageUrl: trip.cityById[stays[0]?.cityId ?? 0]?.image },
      owner,
      creationTimeStr: toDayAndMonth(begunAt),
      published: publishedAt !== undefined,
      ...(publishedAt !== undefined && { publishedTimeStr: toDayAndMonth(publishedAt) }),
      url: `${ORIGIN}/journals/${journalId}`,
      pages,
    },
  };
}
