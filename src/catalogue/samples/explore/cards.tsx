import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { BlockCard } from '#/features/explore/cards/BlockCard';
import { FeaturedCardTypeOne } from '#/features/explore/cards/FeaturedCardTypeOne';
import { PromoCard } from '#/features/explore/cards/PromoCard';
import { SavedItineraryCard } from '#/features/explore/cards/SavedItineraryCard';
import { TestimonialCard } from '#/features/explore/cards/TestimonialCard';
import { PromoCarousel } from '#/features/explore/widgets/PromoCarousel';
import { PromoCarouselImage } from '#/features/explore/widgets/PromoCarouselImage';
import { WINDOW_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { DealOfferCard } from '#/features/shared/packageCards/DealOfferCard';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { RouteList } from '#/features/shared/packageCards/RouteList';
import { showAlert } from '#/foundation/utils/showAlert';
import { buildInclusions } from '#/ui/common/utils/buildInclusions';
import { Box } from '#/ui/primitives/Box';

const click = () => showAlert('Click');
const cities = ['Paris', 'Lucerne', 'Rome'].map((cityName) => ({ cityName }));

const Padded = ({ children }: { children: ReactNode }) => (
  <Box gap={16} padding={16}>
    {children}
  </Box>
);

const Pages = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
    {children}
  </ScrollView>
);

const itinerary = {
  title: 'Three cities by train',
  tripType: '❤️ Honeymoon',
  images: [samplePicture('city', 'paris')],
  cities,
  inclusionList: buildInclusions({ flightsIncluded: true, hotelsIncluded: true, activities: ['Louvre'] }),
  itineraryCost: 203980,
  displayCurrency: 'INR',
  action: click,
};

export const itineraryCardSamples: Samples = {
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

export const dealOfferCardSamples: Samples = {
  'Deals/Staycations Card': () => (
    <Padded>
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
    </Padded>
  ),
};

const savedItinerary = {
  title: 'Asha and Dev’s summer',
  image: samplePicture('mountains', 'lucerne'),
  lastEdited: 'Edited 3 days ago',
  cities,
  action: click,
};

export const savedItineraryCardSamples: Samples = {
  'Plain, unread, with more options': () => (
    <Padded>
      <SavedItineraryCard {...savedItinerary} />
      <SavedItineraryCard {...savedItinerary} isUnread />
      <SavedItineraryCard
        {...savedItinerary}
        moreOptions
        moreOptionsAction={() => showAlert('Click more options')}
      />
    </Padded>
  ),
};

const testimonials = [
  { name: 'Asha', reviewText: 'I have seen a manta ray. I need nothing more.', region: 'Maldives' },
  { name: 'Fatima', reviewText: 'The children still talk about the tower.', region: 'Dubai' },
  { name: 'Neha', reviewText: 'A strike on day four, and new tickets before we knew.', region: 'Europe' },
];

export const testimonialCardSamples: Samples = {
  'Multiple Testimonial Card': () => (
    <Pages>
      {testimonials.map((testimonial) => (
        <Padded key={testimonial.name}>
          <TestimonialCard
            {...testimonial}
            image={{ uri: samplePicture('woman', testimonial.name.toLowerCase()) }}
            tripType="Family"
            date="2026-03-05"
            action={() => showAlert(`Click -> ${testimonial.name}`)}
          />
        </Padded>
      ))}
    </Pages>
  ),
};

const offers = [
  { text: 'Marina Pearl, with breakfast', price: 8900, uri: samplePicture('hotel', 'marina-pearl') },
  { text: 'A day on the water', price: '4200.75', uri: samplePicture('activity', 'sailing-tour') },
  { text: 'Four days of trains, all over Switzerland', price: 18400, uri: samplePicture('vehicle', 'train') },
];

export const promoCardSamples: Samples = {
  'Multiple Promo cards': () => (
    <Pages>
      {offers.map(({ uri, text, price }) => (
        <Padded key={text}>
          <PromoCard
            image={{ uri }}
            text={text}
            price={price}
            displayCurrency="INR"
            action={() => showAlert(`Click -> ${text}`)}
          />
        </Padded>
      ))}
    </Pages>
  ),
};

export const promoCarouselSamples: Samples = {
  'Multiple Promo Carousal': () => (
    <PromoCarousel of={offers}>{({ uri }) => <PromoCarouselImage image={{ uri }} />}</PromoCarousel>
  ),
};

const island = { uri: samplePicture('island', 'maldives') };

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
};

export const blockCardSamples: Samples = {
  'In a colour of its own, and without one': () => (
    <Padded>
      <BlockCard smallTitle="Packing" title="One bag for ten days" bgColor="#00774F" action={click} />
      <BlockCard smallTitle="Money" title="What a day in Paris really costs" action={click} />
    </Padded>
  ),
};
