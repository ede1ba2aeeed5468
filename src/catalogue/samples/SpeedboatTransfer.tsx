/*
 * Shows cards of transfers, activities and hotel stays in the default, hotel, alternate and banner
 * variants, and one with nothing known. The cards function gives every card a background and a
 * press handler, which a sample may override. One activity is spread into most of the samples, so
 * that the variants differ in layout and not in content.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { SpeedboatTransfer, type SpeedboatTransferProps } from '#/ui/kit/SpeedboatTransfer';
import { Column } from '#/ui/primitives/Column';

/**
 * Makes the component while the module loads and keeps the variations in its closure, so nothing
 * is built again when the catalogue renders.
 */
const cards = (...variations: SpeedboatTransferProps[]) =>
  function Sample() {
    // The order of the props matters: the spread comes after the empty handler, and an explicit
    // onPress of undefined still overwrites it. The banner and the empty card use this to be shown
    // without a handler; leaving the prop out would keep the empty one.
    return (
      <Column gap={16} padding={16} backgroundColor="surfaceMuted">
        {variations.map((props, index) => (
          <SpeedboatTransfer key={index} backgroundColor="neutral001" onPress={() => {}} {...props} />
        ))}
      </Column>
    );
  };

/**
 * Of the three inclusions the last has no icon, so rows with and without one are seen together.
 */
const activity: SpeedboatTransferProps = {
  image: samplePicture('activity', 'snorkelling'),
  title: 'Snorkelling at the Gili islands',
  text: 'Full day tour at Gili Trawangan',
  inclusion: {
    data: [
      { icon: 'Clock', text: '6 hours' },
      { icon: 'Calendar', text: 'Tue, 12 May' },
      { text: 'Refundable' },
    ],
  },
};
/**
 * The first two texts end in a space, which keeps the sentences apart when they run on in one
 * paragraph. The middle one is long enough to need more than one line.
 */
const notes = {
  title: 'Snorkelling at the Gili islands',
  data: [
    { text: 'The boat leaves at eight sharp. ' },
    {
      text: 'In the rainy season the crossing can be rough, and tours may be moved to the next day at short notice. ',
    },
    { text: 'Bring a towel.' },
  ],
};

/**
 * The alternate cards go through the price notes: dearer by ₹1,200, cheaper by ₹900 with an empty
 * increase beside it, and the same price. Their pictures differ as well: one given, one an empty
 * string, one undefined.
 */
export const speedboatTransferSamples: Samples = {
  Default: cards(
    { ...activity, info: notes },
    {
      image: samplePicture('vehicle', 'boat'),
      title: 'Transfer - Speedboat',
      text: 'A speedboat takes you to the resort in 35 minutes.',
      info: {
        data: [{ text: 'The last boat leaves at 21:00. Guests who land later stay a night in Malé.' }],
      },
    },
  ),
  Hotel: cards({
    variant: 'hotel',
    image: samplePicture('hotel', 'komaneka'),
    imageProps: { height: 202 },
    pills: [{ text: '3 nights in Ubud' }, { text: '2 rooms' }],
    title: 'The Residences at the Royal Mandapa, a Reserve above the Ayung River',
    textList: ['5 star hotel', 'Banjar Kedewatan', 'Ubud'],
    inclusion: { title: 'Rooms', data: [{ text: 'Room 1 - Bisma Suite' }, { text: 'Room 2 - Pool Villa' }] },
  }),
  Alternate: cards(
    {
      ...activity,
      variant: 'alternate',
      bookings: '120 bookings',
      priceDiff: true,
      priceIncreasedBy: '₹1,200',
    },
    {
      ...activity,
      variant: 'alternate',
      image: '',
      priceDiff: true,
      priceIncreasedBy: '',
      priceDecreasedBy: '₹900',
    },
    { ...activity, variant: 'alternate', image: undefined, bookings: '7 bookings', samePrice: true },
  ),
  Banner: cards({ ...activity, variant: 'banner', onPress: undefined, info: notes }),
  'Nothing known': cards({
    onPress: undefined,
    image: '',
    title: '',
    text: '',
    pills: [],
    textList: [],
    inclusion: {},
    info: {},
    bookings: '',
    samePrice: true,
  }),
};
