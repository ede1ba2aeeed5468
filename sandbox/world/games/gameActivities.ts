/*
 * Builds the activities of one game city together with their scores. The fixed templates in
 * `kinds` are joined by position with the city's titles, and `toActivity` turns the joined entries
 * into the game's form. Activities and scores meet through ids computed from that same position,
 * so both passes must run over `kinds` in one order.
 */
import type { ActivityOptions } from '#/features/itineraryGame/GameOptions';
import { toActivity } from '#sandbox/world/catalogue/activities';

import type { GameCity } from './australia';

/** Each city has one activity of each kind, which scores most at the time of day that it is made for. */
const kinds = [
  {
    photo: 'activity',
    part: 'MORNING',
    starts: '0800',
    hours: 8,
    transfer: 'SHARED',
    worth: 3,
    about: 'A whole day out of town, with lunch on the way.',
  },
  {
    photo: 'mountains',
    part: 'MORNING',
    starts: '0900',
    hours: 4,
    transfer: 'PRIVATE',
    worth: 2.5,
    about: 'Up before the heat, with a guide of your own.',
  },
  {
    photo: 'beach',
    part: 'NOON',
    starts: '1400',
    hours: 3,
    transfer: 'SHARED',
    worth: 2,
    about: 'An afternoon by the water. All gear is provided.',
  },
  {
    photo: 'city',
    part: 'NOON',
    starts: '1300',
    hours: 2,
    transfer: 'NOTRANSFER',
    worth: 1.5,
    about: 'Two easy hours on foot with somebody who lives here.',
  },
  {
    photo: 'food',
    part: 'EVENING',
    starts: '1830',
    hours: 2,
    transfer: 'NOTRANSFER',
    worth: 1.8,
    about: 'Small plates and long stories as the sun goes down.',
  },
] as const;

/**
 * Titles match `kinds` by position: the third one of a city belongs to the beach kind. Reordering
 * one list alone would put a title on the wrong photo, hours and price.
 */
const titles: Record<GameCity['name'], readonly string[]> = {
  Sydney: [
    'A day in the Blue Mountains',
    'Hike in Ku-ring-gai Chase',
    'Learn to surf at Bondi',
    'Lanes of The Rocks',
    'Dinner on the harbour',
  ],
  Melbourne: [
    'The Great Ocean Road',
    'Hike in the Dandenongs',
    'Kayak on the Yarra',
    'Street art and coffee',
    'Supper at the night market',
  ],
  Cairns: [
    'Dive on the outer reef',
    'Through the Daintree rainforest',
    'Snorkel off Green Island',
    'Stroll along the Esplanade',
    'Prawns at the marina',
  ],
  Hobart: [
    'A day on Bruny Island',
    'Cycle down Mount Wellington',
    'Sail on the Derwent',
    'Stalls of Salamanca',
    'Oysters at the wharf',
  ],
  'Gold Coast': [
    'Waterfalls of Springbrook',
    'Balloon over the hinterland',
    'Paddle on Currumbin Creek',
    'Walk round Burleigh Head',
    'Barbecue on the beach',
  ],
};

export function gameActivities(city: GameCity): ActivityOptions {
  // Ids count from 1 within the city's block of a thousand: city 3 gets 3001 to 3005.
  const idAt = (index: number) => city.id * 1000 + index + 1;

  // `worth` is split off so that it stays out of the catalogue entry; the score table reads it
  // from `kinds` itself.
  const activities = kinds.map(({ worth, ...kind }, index) => {
    const title = titles[city.name][index] ?? '';
    // The price follows from the length: 8 hours cost 12000, 2 hours 3000.
    const entry = {
      ...kind,
      title,
      about: `${title}. ${kind.about}`,
      slug: title.toLowerCase().replaceAll(' ', '-'),
      planningToolId: idAt(index),
      cityId: city.id,
      price: kind.hours * 1500,
      place: `${city.quarter}, ${city.name}`,
      latitude: city.latitude,
      longitude: city.longitude,
      includes: ['Guide who speaks English', 'Water and sunscreen'],
    };
    return toActivity(entry, 2);
  });

  // The first kind, for example, gets `{ DEFAULT: 3, MORNING: 1.5 }` under its id.
  return {
    activities,
    activityScores: Object.fromEntries(
      kinds.map(({ worth, part }, index) => [idAt(index), { DEFAULT: worth, [part]: 1.5 }]),
    ),
    defaultActivitySlotScore: 1,
    defaultActivityScore: 1,
  };
}
