import type { StoriesPage, Story, StoryBatch } from '#/stores/records/Story';

import { cities } from './catalogue/cities';
import { cityTips } from './catalogue/cityTips';
import { hotels } from './catalogue/hotels';
import type { Clock } from './clock';
import { countries } from './destinations';
import type { Person } from './people';
import { picture, upright } from './picture';

type Meta = NonNullable<StoryBatch['meta']>;

const PICTURE_MS = 5000;
const VIDEO_MS = 10_000;

const batch = (
  id: string,
  name: string,
  stories: Omit<Story, 'id'>[],
  about: Partial<Meta> = {},
): StoryBatch => ({
  stories: stories.map((story, index) => ({ ...story, id: `${id}-${index + 1}` })),
  meta: { currentBatchId: id, currentBatchName: name, nextBatchId: null, ...about },
});

const still = (image: string, link: Partial<Story> = {}) => ({
  image: upright(image),
  duration: PICTURE_MS,
  ...link,
});

/** One leads to the next. */
const ofCities = cities.map(({ cityId, name, regionCode, country, pictures }, index) => {
  const slug = countries.find(({ countryId }) => countryId === country.countryId)?.preTripSlugUrl;
  const trips = slug && { link: 'ListingPage', modalData: { slug }, linkText: `Trips to ${country.name}` };
  const [image = '', ...others] = pictures;
  const video = { image: upright(image), video: cityTips[cityId]?.video.id, duration: VIDEO_MS };
  return batch(`city-${cityId}`, name, [video, ...others.map((other) => still(other, trips || {}))], {
    nextBatchId: cities[index + 1] ? `city-${cities[index + 1]?.cityId}` : null,
    regionCode,
    image,
  });
});

/** The word of a resort's name that fits below a circle. */
export const circleNameOf = (resort: string) => resort.split(' ')[0] ?? '';

const ofResorts = hotels
  .filter(({ resort }) => resort)
  .map(({ slug, name, resort }) =>
    batch(
      `resort-${slug}`,
      circleNameOf(name),
      [
        still(picture('island', slug)),
        still(picture('room', `${slug}-water-1`)),
        still(picture('activity', resort?.waterSports[0]?.toLowerCase().replaceAll(' ', '-') ?? slug), {
          link: 'MaldivesDetailScreen',
          modalData: { slug },
          linkText: 'See the resort',
        }),
      ],
      { hotelCode: slug, regionCode: 'mle', image: picture('island', slug) },
    ),
  );

const byId = (batches: StoryBatch[]) =>
  Object.fromEntries(batches.map((one) => [one.meta?.currentBatchId ?? '', one]));

export function storiesFor(user: Person, clock: Clock): StoriesPage {
  const welcome = batch('welcome', 'Welcome', [
    still(picture('story', 'your-next-holiday-starts-here')),
    still(picture('story', 'beach-or-snow-you-decide')),
    still(picture('story', 'on-any-island-we-are-with-you')),
  ]);
  const campaign = batch(
    'campaign',
    'Season of lights',
    [
      still(picture('story', 'the-festival-of-lights-is-here')),
      still(picture('story', 'city-breaks-for-less'), { link: 'DealCampaign', linkText: 'See the deals' }),
    ],
    { updatedDateInMillis: clock.day(-3) },
  );
  const personal = batch('personal', `For ${user.name}`, [
    still(picture('story', 'the-mountains-are-waiting-for-you')),
  ]);
  const palace = batch('palace-by-candlelight', 'A palace by candlelight', [
    still(picture('story', 'a-palace-by-candlelight')),
    still(picture('story', 'two-hundred-lamps-and-no-switch')),
    still(picture('story', 'the-palace-keeper-lights-them-all'), {
      link: 'ListingPage',
      modalData: { slug: 'honeymoon-packages' },
      linkText: 'Holidays for two',
    }),
  ]);
  const reward = batch('reward-quiz', 'Your reward', [still(picture('story', 'your-reward-has-arrived'))]);
  return {
    default: {
      welcome,
      campaign,
      'reward-quiz': reward,
      ...(user.mobileNumber && { [user.mobileNumber]: personal }),
    },
    stories: byId([...ofCities, ...ofResorts, palace]),
  };
}
