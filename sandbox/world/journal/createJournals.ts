import { Refusal } from '#sandbox/frame/reply';
import type { Clock } from '#sandbox/world/clock';
import type { Ids } from '#sandbox/world/createIds';
import type { Person } from '#sandbox/world/people';
import { picture } from '#sandbox/world/picture';
import { sampleId } from '#sandbox/world/sampleId';
import type { Trips } from '#sandbox/world/trips/createTrips';

import type { Journal, Story } from './Journal';

type Texts = Pick<Story, 'title' | 'richText'>;

const firstDays: Record<string, Texts> = {
  'Evening cruise on the Seine': {
    title: 'The tower said good evening',
    richText:
      '<p>We had read that it glitters on the hour. We had <b>not</b> read that the whole boat sings.</p>',
  },
  'Highlights of the Louvre with a guide': {
    title: 'She is smaller than you think',
    richText: '<p>Our guide took us to the quiet rooms first.</p><ul><li>Best bench: room 4</li></ul>',
  },
};

export function createJournals(clock: Clock, ids: Ids, trips: Trips, people: { meera: Person }) {
  const journals: Journal[] = [];

  const of = (user: Person) => {
    const own = trips.of(user).map(({ itineraryId }) => itineraryId);
    return journals.filter(({ itineraryId }) => own.includes(itineraryId));
  };

  const begin = (user: Person, itineraryId: string): Journal => {
    const { iterDayByKey, iterSlotByKey } = trips.detailsOf(trips.one(user, itineraryId));
    const suggested = Object.entries(iterDayByKey).flatMap(([pageId, { allSlotKeys }]) =>
      allSlotKeys.flatMap((key): Story[] => {
        const activity = iterSlotByKey[key]?.activitySlotDetail;
        if (!activity) return [];
        const suggestion = { title: activity.title, imageUrl: activity.mainPhoto };
        return [{ storyId: ids.next('story'), pageId, title: '', richText: '', images: [], suggestion }];
      }),
    );
    const journalId = ids.next('journal');
    const journal = {
      journalId,
      itineraryId,
      title: '',
      desc: '',
      begunAt: clock.now(),
      pageIds: Object.keys(iterDayByKey),
      stories: suggested,
    };
    journals.push(journal);
    return journal;
  };

  const europe = begin(people.meera, sampleId('meera-europe'));
  europe.title = 'Paris to Rome, one coffee at a time';
  europe.desc = 'Two people, three cities and far too many photos.';
  for (const story of europe.stories) {
    const texts = firstDays[story.suggestion?.title ?? ''];
    if (!texts) continue;
    const images = [
      story.suggestion?.imageUrl ?? picture('city', 'paris'),
      picture('city', 'paris-night'),
    ].map((imageUrl) => ({
      imageId: ids.next('picture'),
      imageUrl,
      contained: false,
    }));
    Object.assign(story, texts, { images });
  }

  return {
    begin,
    /** The journal of a trip. There is none until it is begun. */
    find: (user: Person, itineraryId: string | undefined) =>
      of(user).find((journal) => journal.itineraryId === itineraryId),
    /** The user's own journal or story, and nobody else's. */
    one(user: Person, journalId: string | undefined) {
      const journal = of(user).find((own) => own.journalId === journalId);
      if (!journal) throw new Refusal('ERROR', 'There is no such journal');
      return journal;
    },
    story(user: Person, storyId: string) {
      const journal = of(user).find(({ stories }) => stories.some((story) => story.storyId === storyId));
      const story = journal?.stories.find((one) => one.storyId === storyId);
      if (!journal || !story) throw new Refusal('ERROR', 'There is no such story');
      return { journal, story };
    },
    /** Published journals are for everybody who has their address. */
    published: (journalId: string) =>
      journals.find((journal) => journal.journalId === journalId && journal.publishedAt !== undefined),
  };
}
