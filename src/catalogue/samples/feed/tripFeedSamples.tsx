/*
 * Puts together the sample group for the trip feed, keyed by component name. The larger sets come
 * from the neighbouring modules, and the rest are written here. The fixtures are made once at
 * import and reused by related widgets: the full and the lite version of a view get identical
 * data, so they can be compared side by side.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { SampleGroup } from '#/catalogue/stories';
import { BigImageCard } from '#/features/shared/feedWidgets/BigImageCard';
import { DayAhead } from '#/features/shared/feedWidgets/dayAhead/DayAhead';
import { DayAheadLite } from '#/features/shared/feedWidgets/dayAhead/DayAheadLite';
import { InfoCard } from '#/features/shared/feedWidgets/InfoCard';
import { TripHighlightsCarousel } from '#/features/shared/feedWidgets/TripHighlightsCarousel';
import { TripView } from '#/features/shared/feedWidgets/tripView/TripView';
import { TripViewLite } from '#/features/shared/feedWidgets/tripView/TripViewLite';
import { WidgetTitle } from '#/features/shared/feedWidgets/WidgetTitle';
import { CONSTANT_firstColor, CONSTANT_thirdColor } from '#/ui/tokens/colors';
import { CONSTANT_starActive } from '#/ui/tokens/glyphNames';

import { alertCardSamples, alertCardV2Samples } from './alerts';
import { infoCardModalSamples } from './infoCardModals';
import { toolTipSamples } from './toolTips';

/**
 * Lower-cases the name for the seed, so "Paris" asks for the city picture "paris". The same city
 * gets the same request in the stops and in the highlights.
 */
const pictureOf = (city: string) => ({ uri: samplePicture('city', city.toLowerCase()) });

/**
 * The list gives only what differs between stops, and the map adds the picture and the fields that
 * are equal for all. Periods are finished text: a range for a longer stay, a single day such as
 * "15 Mar" for a short stop.
 */
const stops = [
  { cityName: 'Paris', icon: 'flight', period: '12 Mar - 15 Mar' },
  { cityName: 'Lyon', icon: 'car', period: '15 Mar' },
  { cityName: 'Lucerne', icon: 'bus', period: '16 Mar - 18 Mar' },
  { cityName: 'Venice', icon: 'train', period: '18 Mar - 20 Mar' },
  { cityName: 'Split', icon: 'ferry', period: '20 Mar' },
  { cityName: 'Rome', icon: 'flight', period: '21 Mar - 24 Mar' },
].map((stop) => ({ ...stop, image: pictureOf(stop.cityName), link: '', date: '' }));

/**
 * Four of the six stop cities, each with its name as the title.
 */
const highlights = ['Paris', 'Lucerne', 'Venice', 'Rome'].map((title) => ({
  title,
  image: pictureOf(title),
  link: '',
}));
/**
 * The title and elements travel together, so a variant that wants other elements must set them
 * after the spread.
 */
const carousel = { title: 'Trip HighLights', elements: highlights };
const green = { gradientColor: CONSTANT_firstColor } as const;
/**
 * Makes copies with a gradient colour and leaves the originals as they are, since the default
 * carousel shows them too.
 */
const tinted = highlights.map((highlight) => ({ ...highlight, ...green }));
const pink = { backdropColor: CONSTANT_thirdColor } as const;
/**
 * The colour belongs to each element, while the backdrop itself is switched on by a prop of the
 * carousel; the custom colour sample sets both.
 */
const onPink = highlights.map((highlight) => ({ ...highlight, ...pink }));

/**
 * Has no image, so the variant without one can use it as it is and the default adds one.
 */
const hotel = {
  title: 'Hotel Marina Pearl',
  content: 'A shared coach takes you there from the airport in about 40 minutes.',
  link: '',
};

const memory = {
  title: 'The evening we found the hidden beach',
  image: { uri: samplePicture('beach', 'krabi') },
};
/**
 * Builds on the plain memory by adding a type and an icon, which lets the card samples grow one
 * step at a time.
 */
const starredMemory = { ...memory, type: 'JOURNAL', icon: CONSTANT_starActive };

const tour = {
  image: { uri: samplePicture('activity', 'sailing-tour') },
  label: 'NEXT',
  title: '9:30 AM Pick-up',
  text: 'Four islands by longtail boat, with snorkelling and a lunch on the beach',
  voucherType: '',
  costingIdentifier: '',
};
/**
 * Three references to one object, so the entries are equal in every field and differ only by
 * position.
 */
const dayAhead = { title: 'The Day Ahead', elements: [tour, tour, tour] };

/**
 * In the carousel variants the elements prop follows the spread and replaces the default
 * highlights, while the title stays. Entries written in place wrap each render function under a
 * caption, in the same shape as the imported maps.
 */
export const tripFeedSamples: SampleGroup = {
  WidgetTitle: { 'widget title': () => <WidgetTitle title="Before you leave" /> },
  ToolTip: toolTipSamples,
  TripView: {
    'Trip View default': () => <TripView data={stops} />,
    'Trip View with title': () => <TripView title="Trip Summary" data={stops} />,
  },
  TripViewLite: { 'Trip View Lite': () => <TripViewLite data={stops} /> },
  TripHighlightsCarousel: {
    'Carousel default': () => <TripHighlightsCarousel {...carousel} />,
    'Carousel with custom gradient color': () => <TripHighlightsCarousel {...carousel} elements={tinted} />,
    'Carousel without title': () => <TripHighlightsCarousel elements={highlights} />,
    'Carousel with backdrop': () => <TripHighlightsCarousel {...carousel} backdrop />,
    'Carousel with custom backdrop color': () => (
      <TripHighlightsCarousel {...carousel} elements={onPink} backdrop />
    ),
  },
  InfoCard: {
    'Info card default': () => (
      <InfoCard {...hotel} image={{ uri: samplePicture('hotel', 'marina-pearl') }} />
    ),
    'Info card with no Image': () => <InfoCard {...hotel} />,
  },
  AlertCardV2: alertCardV2Samples,
  AlertCard: alertCardSamples,
  BigImageCard: {
    'Big Image card default': () => <BigImageCard {...memory} />,
    'Big Image card with type': () => <BigImageCard {...memory} type="JOURNAL" />,
    'Big Image card with icon': () => <BigImageCard {...starredMemory} />,
    'Big Image card with icon text': () => <BigImageCard {...starredMemory} iconText="230" />,
    'Big Image card with custom gradient color': () => (
      <BigImageCard {...starredMemory} gradient={CONSTANT_thirdColor} />
    ),
  },
  InfoCardModal: infoCardModalSamples,
  DayAhead: { 'Day Ahead default': () => <DayAhead {...dayAhead} /> },
  DayAheadLite: { 'Day Ahead Lite': () => <DayAheadLite {...dayAhead} /> },
};
