/*
 * Supplies the samples for the explore cards, mostly as a single card and as a row of several. The
 * fixtures are built once, when the module loads, and the single and multiple variants share them,
 * so an edit to one fixture shows in several samples. Small builders fill in the fields that are
 * the same for a kind of card. The press handlers only raise an alert, which often names the card
 * pressed.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { samplePicture, samplePictures } from '#/catalogue/samplePicture';
import { Centred, Padded } from '#/catalogue/samples/frames';
import type { Samples } from '#/catalogue/stories';
import { DealCard } from '#/catalogue/unused/cards/DealCard';
import { ExploreSectionTitle } from '#/catalogue/unused/cards/ExploreSectionTitle';
import { FeaturedCardTypeTwo } from '#/catalogue/unused/cards/FeaturedCardTypeTwo';
import { ItineraryCardCarouselImage } from '#/catalogue/unused/cards/ItineraryCardCarouselImage';
import { BlockCard } from '#/features/explore/cards/BlockCard';
import { FeaturedCardTypeOne } from '#/features/explore/cards/FeaturedCardTypeOne';
import { PromoCard } from '#/features/explore/cards/PromoCard';
import { TestimonialCard } from '#/features/explore/cards/TestimonialCard';
import { PromoCarousel } from '#/features/explore/widgets/PromoCarousel';
import { PromoCarouselImage } from '#/features/explore/widgets/PromoCarouselImage';
import { WINDOW_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { DealOfferCard } from '#/features/shared/packageCards/DealOfferCard';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { RouteList } from '#/features/shared/packageCards/RouteList';
import { showAlert } from '#/foundation/utils/showAlert';
import { useWindowSize } from '#/platform/display/window';
import { buildInclusions } from '#/ui/common/utils/buildInclusions';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_ninthColor, CONSTANT_seventhColor, CONSTANT_thirdColor } from '#/ui/tokens/colors';

/**
 * Serves the cards where the alert needs no name to tell which one was pressed.
 */
const click = () => showAlert('Click');
/**
 * Returns a handler instead of alerting at once, so it can be called while props are being built.
 * clickOn('Fatima') shows "Click -> Fatima" only on the press.
 */
const clickOn = (name: string) => () => showAlert(`Click -> ${name}`);
/**
 * The route samples and the itineraries share this array. Spread it into a new one to add stops,
 * as the itineraries do; pushing to it would lengthen the route in the other samples too.
 */
const cities = ['Paris', 'Lucerne', 'Rome'].map((cityName) => ({ cityName }));
/**
 * One picture stands in wherever a card wants a main, thumbnail or fallback image.
 */
const island = { uri: samplePicture('island', 'maldives') };

/**
 * Paging snaps by the width of the scroll view itself, so a page as wide as the window lines up
 * only while the scroll view fills the window's width. Without flexGrow 0 the scroll view would
 * stretch to take up spare height. The index is good enough as a key because the cards are fixed
 * and do not change order.
 */
function Pages({ cards }: { cards: readonly ReactNode[] }) {
  const { width } = useWindowSize();
  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={{ flexGrow: 0 }}>
      {cards.map((card, page) => (
        <Box key={page} width={width} padding={16}>
          {card}
        </Box>
      ))}
    </ScrollView>
  );
}

/**
 * The title does double duty as the text of the alert.
 */
const toArticle = (smallTitle: string, title: string) => ({ smallTitle, title, action: clickOn(title) });
/**
 * Titles have to differ from each other, since they become the React keys of the row.
 */
const articles = [
  { ...toArticle('Packing', 'One bag for ten days'), bgColor: CONSTANT_seventhColor },
  { ...toArticle('Food', 'Where Bangkok eats at midnight'), bgColor: CONSTANT_thirdColor },
  { ...toArticle('Trains', 'Across the Alps by daylight'), bgColor: CONSTANT_ninthColor },
] as const;

/**
 * The row does not page, because the cards are not given the window's width. With flex-start each
 * card keeps its own height instead of stretching to the tallest one.
 */
export const blockCardSamples: Samples = {
  'Block Card': () => (
    <Padded>
      <BlockCard {...toArticle('Money', 'What a day in Paris really costs')} />
    </Padded>
  ),
  'Multiple Block Cards': () => (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ alignItems: 'flex-start', gap: 16, padding: 16 }}
    >
      {articles.map((article) => (
        <BlockCard key={article.title} {...article} />
      ))}
    </ScrollView>
  ),
};

/**
 * The name is taken out of the rest because it is needed three times: as a prop, as the seed of
 * the portrait and in the alert.
 */
function Testimonial({
  name,
  ...trip
}: {
  name: string;
  reviewText: string;
  tripType: string;
  region: string;
}) {
  // The seed is in lower case, so "Fatima" asks for the picture "fatima".
  const image = { uri: samplePicture('woman', name.toLowerCase()) };
  return (
    <TestimonialCard
      {...trip}
      name={name}
      image={image}
      fallbackImage={island}
      date="2026-03-05"
      action={clickOn(name)}
    />
  );
}

/**
 * Kept outside the list because the single-card sample shows it too.
 */
const fatima = {
  name: 'Fatima',
  reviewText: 'The children still talk about the tower.',
  tripType: 'Family',
  region: 'Dubai',
};
/**
 * Names double as React keys on the pages, so two testimonials must not share one.
 */
const testimonials = [
  { name: 'Asha', reviewText: 'I have seen a manta ray at last.', tripType: 'Honeymoon', region: 'Maldives' },
  fatima,
  {
    name: 'Neha',
    reviewText: 'A strike on day four, and new tickets before we knew.',
    tripType: 'Solo',
    region: 'Italy',
  },
];

export const testimonialCardSamples: Samples = {
  'Testimonial Card': () => (
    <Padded>
      <Testimonial {...fatima} />
    </Padded>
  ),
  'Multiple Testimonial Card': () => (
    <Pages
      cards={testimonials.map((testimonial) => (
        <Testimonial key={testimonial.name} {...testimonial} />
      ))}
    />
  ),
};

/**
 * The text is shown, named in the alert and used as a key in the row of promo cards, so it has to
 * be unique among the offers. The price stays a plain number with its currency beside it, which
 * leaves the formatting to the card.
 */
const toOffer = (text: string, price: number, uri: string) => ({
  text,
  price,
  image: { uri },
  fallbackImage: island,
  displayCurrency: 'INR',
  action: clickOn(text),
});
/**
 * Has a name of its own because the single picture and the single promo card use it without the
 * others.
 */
const hotelOffer = toOffer('Marina Pearl, with breakfast', 8900, samplePicture('hotel', 'marina-pearl'));
/**
 * The middle price has a fraction, 4200.75, next to two whole ones, so both kinds of number reach
 * the card.
 */
const offers = [
  hotelOffer,
  toOffer('A day on the water', 4200.75, samplePicture('activity', 'sailing-tour')),
  toOffer('Four days of trains, all over Switzerland', 18400, samplePicture('vehicle', 'train')),
];

/**
 * The carousel takes a function as its child and gets the markup for an offer from it. Only the
 * image is read there, so the text and price of the offers have no effect in this sample.
 */
export const promoCarouselSamples: Samples = {
  'Promo Carousal': () => <PromoCarouselImage image={hotelOffer.image} fallbackImage={island} />,
  'Multiple Promo Carousal': () => (
    <PromoCarousel of={offers}>{({ image }) => <PromoCarouselImage image={image} />}</PromoCarousel>
  ),
};

/**
 * Here the whole offer is spread into the card, so the field names made by toOffer must match the
 * card's props.
 */
export const promoCardSamples: Samples = {
  'Promo card': () => (
    <Padded>
      <PromoCard {...hotelOffer} />
    </Padded>
  ),
  'Multiple Promo cards': () => (
    <Pages
      cards={offers.map((offer) => (
        <PromoCard key={offer.text} {...offer} />
      ))}
    />
  ),
};

/**
 * Both card types sit in one map. The second is rendered without the padded frame that the first
 * one gets.
 */
export const featuredCardSamples: Samples = {
  'Featured Card Type One': () => (
    <Padded>
      <FeaturedCardTypeOne
        image={island}
        thumbnail={island}
        price={110992}
        displayCurrency="INR"
        action={click}
      />
    </Padded>
  ),
  'Featured Card Type Two': () => (
    <FeaturedCardTypeTwo
      image={island}
      fallbackImage={island}
      blurRadius={50}
      name="Asha Menon"
      nights="7 nights"
      region="Maldives"
      description="We woke up above the lagoon every morning, and never once had to look at a timetable."
      action={clickOn('Asha Menon')}
    />
  ),
};

/**
 * The route copies the three cities and adds Paris again, giving Paris, Lucerne, Rome, Paris. City
 * names are therefore not unique within an itinerary and cannot serve as keys by themselves.
 */
const itinerary = {
  title: 'Three cities by train',
  tripType: '❤️ Honeymoon',
  images: samplePictures('city', 5),
  cities: [...cities, { cityName: 'Paris' }],
  inclusionList: buildInclusions({
    flightsIncluded: true,
    hotelsIncluded: true,
    transferIncluded: true,
    visaType: 'SCHENGEN',
    activities: ['Louvre', 'Seine cruise', 'Mount Pilatus', 'Colosseum'],
  }),
  itineraryCost: 203980,
  displayCurrency: 'INR',
  action: click,
};

/**
 * The long variant puts its own props after the spread, so they win over the fixture. Its cost is
 * the string "1234567.89" where the fixture has the number 203980, so the card has to accept both
 * forms.
 */
export const itineraryCardSamples: Samples = {
  'Itinerary Card Carousel Image': () => (
    <ItineraryCardCarouselImage images={samplePictures('beach', 2)} tripType="❤️ Romance" />
  ),
  'Itinerary Card': () => (
    <Padded>
      <ItineraryCard {...itinerary} />
    </Padded>
  ),
  'With long texts': () => (
    <Padded>
      <ItineraryCard
        {...itinerary}
        title="Eleven slow days between the lavender of Provence and the lemons of the Amalfi Coast"
        cities={[{ cityName: 'Saint-Rémy-de-Provence' }, { cityName: 'Santa Margherita Ligure' }, ...cities]}
        itineraryCost="1234567.89"
      />
    </Padded>
  ),
};

export const dealCardSamples: Samples = { 'Deal Card': () => <DealCard action={click} /> };

/**
 * Both variants list the same cities, so any difference between them comes from the two style
 * props.
 */
export const routeListSamples: Samples = {
  'Route List': () => <RouteList cities={cities} />,
  'Route List with custom font styles': () => (
    <RouteList
      cities={cities}
      containerStyle={{ padding: 24 }}
      routeListTextStyle={{ marginHorizontal: 6, fontSize: 12, lineHeight: 15 }}
    />
  ),
};

/**
 * Shared by both title samples, which differ only in the colour.
 */
const section = { title: 'HANDPICKED FOR YOU', description: 'Holidays that travellers like you have loved' };

export const exploreSectionTitleSamples: Samples = {
  'Explore Section Title': () => <ExploreSectionTitle {...section} />,
  'Explore Section Title With Different Color': () => (
    <ExploreSectionTitle {...section} titleColor="rgba(255, 137, 51, 1)" />
  ),
};

/**
 * The width leaves 24 on each side of the window: a window of 390 gives a card of 342. Prices
 * arrive as finished text and the percentage as a separate number; nothing here derives one from
 * another.
 */
export const dealOfferCardSamples: Samples = {
  'Deals/Staycations Card': () => (
    <Centred>
      <DealOfferCard
        width={WINDOW_WIDTH - 48}
        imgSource={{ uri: samplePicture('beach', 'goa') }}
        title="Weekend at Cavelossim Bay"
        location="Goa"
        hotelStarRating={5}
        tripAdvisorRating={4.5}
        bookingTime="Mar 05, 2027"
        offerPercent={8}
        offerText="Early Bird Offer"
        strikedPrice="₹43,077"
        price="₹39,600"
        perPersonText="/ person"
        paxNightText="2 people - 2 nights"
      />
    </Centred>
  ),
};
