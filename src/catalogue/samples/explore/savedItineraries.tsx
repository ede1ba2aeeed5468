/*
 * Samples for the saved itinerary card and for a whole list under its header. One builder turns a
 * few values into full card props, and the resulting cards are shared between the single variants
 * and the list. Presses only raise alerts; no screen is opened.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { SavedItineraryHeader } from '#/catalogue/unused/cards/SavedItineraryHeader';
import { SavedItineraryCard } from '#/features/explore/cards/SavedItineraryCard';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { showAlert } from '#/foundation/utils/showAlert';
import { Text } from '#/ui/primitives/Text';

/**
 * The id picks the picture and ends the address in the alert. City names are wrapped into objects,
 * and days go into ready-made text: 3 gives "EDITED 3 DAYS AGO".
 */
function toCard(id: string, title: string, days: number, cityNames: string[]) {
  return {
    title,
    image: samplePicture('city', id),
    lastEdited: `EDITED ${days} DAYS AGO`,
    cities: cityNames.map((cityName) => ({ cityName })),
    // The base is joined directly to "view/", so a separating slash has to come from the base
    // itself.
    action: () => showAlert(`${CONSTANT_productUrl}view/${id}`),
  };
}

const first = toCard('5e3a91c47b20d8f6a1c04e71', 'Asha’s vacation to Europe', 3, [
  'Paris',
  'Lucerne',
  'Rome',
]);
/**
 * Titles are the keys in the list and must stay distinct.
 */
const cards = [
  first,
  toCard('5e3a91c47b20d8f6a1c04e72', 'Asha’s vacation to Thailand', 16, ['Bangkok', 'Krabi', 'Phuket']),
  toCard('5e3a91c47b20d8f6a1c04e73', 'Asha’s vacation to Dubai', 40, ['Dubai']),
];

const Caption = ({ text }: { text: string }) => (
  <Text marginVertical={16} textAlign="center">
    {text}
  </Text>
);

/**
 * Used both as a sample of its own and at the top of the list.
 */
const Header = () => (
  <SavedItineraryHeader title="Saved Itineraries" action={() => showAlert('Click back arrow')} />
);

/**
 * All three variants spread the same card, so what differs on screen comes from the added props
 * alone.
 */
export const savedItineraryCardSamples: Samples = {
  'Saved Itinerary Card': () => (
    <>
      <Caption text="Default saved itinerary card" />
      <SavedItineraryCard {...first} />
      <Caption text="Saved Itinerary card with new notification color" />
      <SavedItineraryCard {...first} isUnread />
      <Caption text="Saved Itinerary card with more Options" />
      <SavedItineraryCard {...first} moreOptions moreOptionsAction={() => showAlert('Click more options')} />
    </>
  ),
};

export const savedItineraryListSamples: Samples = {
  'Saved Itinerary Header': Header,
  'Saved Itinerary': () => (
    <>
      <Header />
      {cards.map((card) => (
        <SavedItineraryCard key={card.title} {...card} />
      ))}
    </>
  ),
};
