/*
 * Shows hotel cards and destination deals in light and dark variants, then two cards fed with data
 * in the form of the back end. Four sets of props (a usual hotel, one with long texts, one with
 * empty values, and a deal) are spread into the variants, so the same content can be compared
 * between them. The cards function stacks the sets in one component, while the last sample uses
 * HotelCardWrapper, which takes raw numbers and a currency instead of finished texts.
 */
import { samplePicture, samplePictures } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { HotelCardWrapper } from '#/ui/kit/resortCard/HotelCardWrapper';
import { ResortCard } from '#/ui/kit/resortCard/ResortCard';
import type { ResortCardProps } from '#/ui/kit/resortCard/ResortCardProps';
import { TripAdvisorPill } from '#/ui/kit/TripAdvisorPill';
import { Column } from '#/ui/primitives/Column';

/**
 * The texts agree with each other: ₹12,400 is ₹15,500 less 20%. The rating pill needs a key
 * because it stands in an array of elements and strings.
 */
const hotel: ResortCardProps = {
  src: samplePicture('hotel', 'komaneka'),
  images: samplePictures('hotel', 5),
  resort: 'Komaneka at Bisma',
  starCount: 5,
  detailsText: [<TripAdvisorPill key="rating" rating={4.5} outOf={5} />, '2 km from city center', 'Ubud'],
  room: 'Bisma Suite',
  roomTypeNumber: 3,
  guestRating: '4.3/5',
  cancellationText: 'Free Cancellation',
  checkIn: '3 days before check in',
  price: '₹12,400',
  paxDetails: '/night - 2 adults',
  strikedPrice: '₹15,500',
  discount: '20% off',
  // Does nothing, but gives the card a handler, so that it is shown as one that can be pressed.
  onPress: () => {},
};
/**
 * Starts from the hotel and replaces the texts that could wrap or push others aside. What is not
 * named here, such as the pictures, the guest rating and the discount, stays as in the hotel.
 */
const longTexts: ResortCardProps = {
  ...hotel,
  resort: 'The Residences at the Royal Mandapa, a Reserve above the Ayung River in Ubud',
  roomLeft: 2,
  detailsText: [
    <TripAdvisorPill key="rating" rating={4.5} />,
    '12 km from city center',
    'Kedewatan, Banjar Kedewatan',
  ],
  room: 'One Bedroom Pool Villa with a View of the Valley',
  checkIn: '72 hrs before check in',
  price: '₹12,34,567',
  paxDetails: '/night - 2 adults, 2 children, 1 infant',
  strikedPrice: '₹15,55,555',
  priceDiff: true,
  priceIncreasedBy: '₹1,24,500',
};
/**
 * Zeros stand beside empty strings because React Native fails on a bare 0 or '' outside a Text,
 * which is what a condition such as count && element can leave behind.
 */
const nothing: ResortCardProps = {
  images: [],
  resort: '',
  detailsText: [],
  room: '',
  roomTypeNumber: 0,
  starCount: 0,
  roomLeft: 0,
  guestRating: 0,
  price: 0,
  discount: '',
  strikedPrice: '',
  paxDetails: '',
  cancellationText: '',
  checkIn: '',
  priceDiff: false,
};
/**
 * Has a destination, a dateline and a deadline in place of a room and its guests. The discount is
 * rounded: ₹1,24,500 against ₹1,55,000 is 19.7% off.
 */
const deal: ResortCardProps = {
  src: samplePicture('island', 'maldives'),
  destination: 'Maldives',
  resort: 'Sun Siyam Iru Veli with a water villa for two',
  dateline: 'Travel from May to July',
  price: '₹1,24,500',
  strikedPrice: '₹1,55,000',
  discount: '20% off',
  deadline: 'Book before 12 May',
  onPress: () => {},
};

/**
 * Takes any number of sets and shows them in the order given, so a usual, a long and an empty card
 * stand one above the other. The index as key holds as long as that order is fixed.
 */
const cards = (...variations: ResortCardProps[]) =>
  function Sample() {
    return (
      <Column gap={16} padding={16} backgroundColor="surfaceMuted">
        {variations.map((props, index) => (
          <ResortCard key={index} {...props} />
        ))}
      </Column>
    );
  };

/**
 * The dark deal names no variant and so shows the card's default; the empty object after it is a
 * card without any props. In the wrapper's sample the cost has a fraction, 24800.4, to show how an
 * amount that is not whole is written, and the second wrapper gets an empty hotel.
 */
export const resortCardSamples: Samples = {
  'Light with a slider': cards(
    { ...hotel, variant: 'lightV3' },
    { ...longTexts, variant: 'lightV3' },
    { ...nothing, variant: 'lightV3' },
  ),
  'Dark, over the picture': cards(
    { ...hotel, variant: 'darkV1' },
    { ...longTexts, variant: 'darkV1' },
    { ...nothing, variant: 'darkV1' },
  ),
  'Light with amenities': cards({
    ...hotel,
    variant: 'lightV2',
    location: 'Ubud',
    tripAdvisorReview: 4.5,
    aminities: [
      { Icon: 'Wifi', text: 'Wifi' },
      { Icon: 'Spa', text: 'Spa' },
      { Icon: 'Gym', text: 'Gym' },
      { Icon: 'Food', text: 'Restaurant' },
    ],
  }),
  'Light deal': cards({ ...deal, variant: 'lightV1' }, { variant: 'lightV1' }),
  'Dark deal': cards(deal, {}),
  'A hotel of the back end': () => (
    <Column gap={16} padding={16} backgroundColor="surfaceMuted">
      <HotelCardWrapper
        hotelData={{
          otherImages: samplePictures('hotel', 12),
          name: 'Komaneka at Bisma',
          publishedCost: 24800.4,
          strikedCost: 31000,
          distanceFromCityCenter: 2.5,
          stars: 5,
          tripAdvisorRating: 4.5,
          cancellationBeforeText: '3 days before check in',
        }}
        displayCurrency="INR"
        nightText="/night"
        onPress={() => {}}
      />
      <HotelCardWrapper hotelData={{}} displayCurrency="INR" />
    </Column>
  ),
};
