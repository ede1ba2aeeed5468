/*
 * Shows the card of a hotel room: fully described, with a list of rates to choose from, and with
 * nothing known. The first and last are fixed props that card turns into components, while
 * RatesToChooseFrom holds the chosen rate and marks it anew on every render. One full room is the
 * base that the other filled samples spread and then override.
 */
import { useState } from 'react';

import { samplePictures } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { PropertyDetailsCard, type PropertyDetailsCardProps } from '#/ui/kit/PropertyDetailsCard';
import { Column } from '#/ui/primitives/Column';

/**
 * The standard inclusions have an empty string in second place on purpose of the sample data: six
 * entries, of which five carry a text.
 */
const room: PropertyDetailsCardProps = {
  images: samplePictures('room', 5),
  imageProps: { height: 160 },
  roomName: 'One Bedroom Pool Villa',
  defaultAminities: { area: '640 sq. ft', bed: '1 King bed', people: 'Sleeps 3' },
  aminities: ['Air conditioning', 'Bathrobes', 'Coffee maker', 'Hair dryer', 'Private pool', 'Wifi'],
  defaultInclusions: { refundable: true, meals: 'Free breakfast' },
  specialInclusions: ['Late check-out until 16:00', 'A boat to the reef', 'Afternoon tea', 'One massage'],
  honeymoonInclusion: { data: ['A cake and a bottle of wine', 'Flowers on the bed on the day of arrival'] },
  standardInclusion: {
    title: 'Standard inclusions',
    data: ['Welcome drink', '', 'Daily housekeeping', 'Use of bicycles', 'Yoga at seven', 'Evening cinema'],
  },
};

/**
 * Each call makes one component that stacks a card for every set of props. It belongs at module
 * level, where the component's type is made once and stays the same between renders.
 */
const card = (...variations: PropertyDetailsCardProps[]) =>
  function Sample() {
    return (
      <Column gap={16} padding={16} backgroundColor="surfaceMuted">
        {variations.map((props, index) => (
          <PropertyDetailsCard key={index} {...props} />
        ))}
      </Column>
    );
  };

function RatesToChooseFrom() {
  // Holds an identifier and not a rate, because the rates are made anew on each render and could
  // not be compared by reference.
  const [chosen, setChosen] = useState('a');
  // The rates cover the ways a price can be told: the chosen one with its price alone, a dearer
  // one (₹1,24,500 and ₹5,500 make ₹1,30,000), one with only a difference, one at the same price,
  // and one sold out with zeros. Identifiers must differ, or two rates would be marked together.
  const rates: PropertyDetailsCardProps['roomDetails'] = [
    { identifier: 'a', price: '₹1,24,500', defaultInclusions: { refundable: true, meals: true } },
    {
      identifier: 'b',
      price: '₹1,30,000',
      priceDiff: '₹5,500',
      priceIncreasedBy: true,
      defaultInclusions: { refundable: true, meals: true },
      mealType: 'All Inclusive',
      inclusions: ['All meals', 'Drinks until midnight'],
      specialInclusions: room.specialInclusions,
    },
    { identifier: 'c', priceDiff: '₹900', defaultInclusions: { refundable: false, meals: false } },
    { identifier: 'd', price: '₹1,24,500', priceDiff: '₹0', samePrice: true, defaultInclusions: {} },
    { identifier: 'e', price: 0, priceDiff: 0, isSoldOut: true },
  ];
  // isSelected is worked out from the state and never stored: with 'b' chosen, only the second
  // rate gets true. A press that brings no identifier sets an empty string, which matches none of
  // the rates and so leaves nothing selected.
  return (
    <Column padding={16} backgroundColor="surfaceMuted">
      <PropertyDetailsCard
        {...room}
        roomName="One Bedroom Pool Villa with a View of the Valley and the River"
        roomDetails={rates.map((rate) => ({ ...rate, isSelected: rate.identifier === chosen }))}
        onPress={({ identifier = '' }) => setChosen(identifier)}
      />
    </Column>
  );
}

/**
 * The second card sets the inclusions to null after spreading room, since leaving them out would
 * keep the ones of the base.
 */
export const propertyDetailsCardSamples: Samples = {
  'A chosen room': card(room, {
    ...room,
    moreImages: 3,
    mealType: 'Half Board',
    defaultInclusions: { refundable: false },
    specialInclusions: null,
    honeymoonInclusion: null,
    standardInclusion: null,
  }),
  'Rates to choose from': RatesToChooseFrom,
  'Nothing known': card({
    images: [],
    roomName: '',
    moreImages: 0,
    defaultAminities: { area: '', bed: '' },
    aminities: [],
    mealType: '',
    specialInclusions: [],
    roomDetails: [],
  }),
};
