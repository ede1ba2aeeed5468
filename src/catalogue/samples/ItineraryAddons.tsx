/*
 * Shows add-on cards of an itinerary in their default, transfer and insurance forms, and once with
 * nearly everything empty. Each entry hands its sets of props to card, which makes a component
 * that stacks one card for each set. The list of covered items is built once when the module loads
 * and is shared by three of the cards.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { ItineraryAddons, type ItineraryAddonsProps } from '#/ui/kit/ItineraryAddons';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

/**
 * Returns a component and not an element, with the variations held in its closure. It is called
 * while the module loads, so each sample keeps one component type; a call during a render would
 * make a new type every time, and React would mount the cards anew.
 */
const card = (...variations: ItineraryAddonsProps[]) =>
  function Sample() {
    // The index is good enough as a key because the variations never change their order. The
    // background stands before the spread, so a variation can bring its own.
    return (
      <Column gap={16} padding={16} backgroundColor="surfaceMuted">
        {variations.map((props, index) => (
          <ItineraryAddons key={index} backgroundColor="neutral001" {...props} />
        ))}
      </Column>
    );
  };

/**
 * One element serves all the labels, which is fine because a React element is only a description.
 * A radius of 4 is more than half of the 4 by 4 box, so it comes out round; the top margin moves
 * it down beside the text.
 */
const bullet = <Box width={4} height={4} marginTop={8} borderRadius={4} backgroundColor="neutral003" />;
/**
 * Five items against a defaultNumberOfItems of 3 leave two beyond the limit. The silver card takes
 * slice(0, 3) and so has exactly as many as the limit, the edge case next to it.
 */
const covered = [
  'Medical expenses up to USD 100,000',
  'Loss of checked-in baggage, after a report to the airline within a day of landing',
  'Delay of a flight',
  'Loss of a passport',
  'Personal liability',
].map((label) => ({ label, icon: bullet }));

export const itineraryAddonsSamples: Samples = {
  Default: card(
    {
      Icon: 'Smile',
      title: 'Visa on arrival - Free',
      content: 'Your visa is free on arrival. All the more reason for you to start planning right away.',
    },
    {
      Icon: 'Luggage',
      title: 'Swiss travel pass',
      content: covered,
      defaultNumberOfItems: 3,
      actionButtons: [
        { variant: 'outline', buttonProps: { text: 'Delete' } },
        { buttonProps: { text: 'Change' } },
      ],
    },
  ),
  Transfer: card(
    {
      variant: 'transfer',
      image: samplePicture('vehicle', 'car'),
      title: 'Ngurah Rai International Airport to Komaneka at Bisma in Ubud',
      content: [
        { icon: 'Van', label: 'Sedan transfer' },
        { icon: 'Clock', label: '1 h 40 m' },
      ],
      inclusion: {
        title: 'Inclusions',
        data: [{ text: 'Meet and greet' }, { icon: 'Luggage', text: 'Two bags' }],
      },
      actionButtons: [{ buttonProps: { text: 'View details', icon: 'ChevronRight', iconPosition: 'right' } }],
    },
    { variant: 'transfer', image: '', title: 'Without a picture', content: [], inclusion: null },
  ),
  Insurance: card(
    {
      variant: 'v1',
      title: 'Travel shield gold',
      contentTitle: 'Covered items',
      content: covered,
      defaultNumberOfItems: 3,
      actionButtons: [{ variant: 'selected', buttonProps: { text: 'Selected' } }],
    },
    {
      variant: 'v1',
      Icon: 'Smile',
      title: 'Travel shield silver',
      content: covered.slice(0, 3),
      defaultNumberOfItems: 3,
      actionButtons: [{ variant: 'outline', buttonProps: { text: 'Select' } }],
    },
  ),
  'Nothing known': card({
    title: '',
    content: '',
    contentTitle: '',
    image: '',
    actionButtons: [],
    inclusion: {},
  }),
};
