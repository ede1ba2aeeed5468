/*
 * Shows the flight card for one or two trips, with a price difference, as a summary and with
 * hardly any data. The card helper supplies default props and each sample overrides some of them,
 * so a change to the defaults reaches all samples that don't set that prop.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { FlightCard, type FlightCardProps } from '#/ui/kit/FlightCard';
import { Column } from '#/ui/primitives/Column';

const there = {
  logo: samplePicture('airline-logo', 'SQ'),
  name: 'Singapore Airlines - SQ 511',
  duration: '9h 25m, 1 stop',
  departureCity: 'Bengaluru',
  departureCityCode: '  BLR',
  departureDate: '12 May, 23:10',
  arrivalCity: 'Bali',
  arrivalCityCode: 'DPS  ',
  arrivalDate: '13 May, 11:05',
  refundable: true,
  layoverTime: '2h 40m',
  layoverText: ' layover in Singapore',
};
/**
 * Leaves out the logo, the refundable flag and the layover that the other trip has, and carries
 * longer texts, so one card can show both extremes.
 */
const back = {
  name: 'A very long name of an airline of three islands - XY 1234',
  duration: '31h 5m, 3 stops',
  departureCity: 'Thiruvananthapuram',
  departureCityCode: '  TRV',
  departureDate: '20 May, 09:00',
  arrivalCity: 'San Francisco',
  arrivalCityCode: 'SFO  ',
  arrivalDate: '21 May, 04:05',
};
/**
 * The const assertion keeps the icon names as literals, since plain strings would be too wide for
 * a prop that takes known icon names.
 */
const footerItemList = [
  { icon: 'Luggage', label: '25 kg' },
  { icon: 'Food', label: 'Meals' },
] as const;

/**
 * The given props are spread last and win over the defaults. A key set to undefined wins too:
 * Summary passes footerItemList and onPress as undefined to remove them, while leaving them out
 * would bring the defaults back.
 */
const card = (props: Partial<FlightCardProps>) =>
  function Sample() {
    return (
      <Column padding={16} backgroundColor="surfaceMuted">
        <FlightCard trips={[there]} footerItemList={footerItemList} onPress={() => {}} {...props} />
      </Column>
    );
  };

/**
 * The cheaper sample passes an empty increase along with a decrease of ₹900; 'Nothing known' keeps
 * priceDiff on with both amounts empty.
 */
export const flightCardSamples: Samples = {
  'One way': card({ tripType: 'One way trip' }),
  'There and back, long texts': card({ trips: [there, back], tripType: 'Round trip' }),
  'Alternate, dearer': card({
    variant: 'alternate',
    footerItemList: [],
    tripType: 'Round trip',
    priceDiff: true,
    priceIncreasedBy: '₹1,24,500',
  }),
  'Alternate, cheaper': card({
    variant: 'alternate',
    footerItemList: [],
    tripType: 'One way trip',
    priceDiff: true,
    priceIncreasedBy: '',
    priceDecreasedBy: '₹900',
  }),
  Summary: card({ variant: 'flightSummary', trips: [back], footerItemList: undefined, onPress: undefined }),
  'Nothing known': card({
    trips: [{ logo: '', name: '', layoverTime: '' }, {}],
    tripType: '',
    priceDiff: true,
    priceIncreasedBy: '',
    priceDecreasedBy: '',
  }),
};
