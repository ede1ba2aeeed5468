/*
 * Gathers samples of what the app shows when there is nothing else to show: empty lists, a forced
 * update, a missing login and a crash. Most are fixed props around one component, with a shared
 * alert to prove that a button was pressed. The last sample is live: its card really throws while
 * rendering, and a button outside the boundary switches the price off and on.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { CrashScreen } from '#/ui/common/errors/CrashScreen';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyPlaceholder } from '#/ui/common/layout/EmptyPlaceholder';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { ForceUpdateModalContent } from '#/ui/common/layout/ForceUpdateModalContent';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade4 } from '#/ui/tokens/colors';
import { CONSTANT_noBookingsIllus } from '#/ui/tokens/images';

const clicked = () => showAlert('Click Button');

export const emptyStateSamples: Samples = {
  'With the boat': () => (
    <EmptyState text="No itineraries found" subtext="Try other dates or fewer filters" illustration />
  ),
  'Text only': () => (
    <EmptyState text="No itineraries found that match your criteria and leave from Bengaluru in May" />
  ),
};

export const emptyPlaceholderSamples: Samples = {
  Whole: () => (
    <EmptyPlaceholder
      image={CONSTANT_noBookingsIllus}
      title="No trips yet"
      body="Your next holiday shows here as soon as it is booked."
      buttonText="Plan a trip"
      buttonAction={clicked}
    />
  ),
  'Title only': () => <EmptyPlaceholder title="No games today" />,
};

/**
 * Used once in the plain sample and twice, joined by a space, in the long one, which tests how the
 * modal copes with more text.
 */
const description =
  'This version no longer works with your bookings. Get the new one from the store, it takes a minute.';

export const forceUpdateSamples: Samples = {
  'Force update modal content': () => (
    <ForceUpdateModalContent
      containerStyle={{ backgroundColor: CONSTANT_shade4 }}
      title="Your app is outdated"
      description={description}
      buttonText="Update now"
      buttonClickAction={clicked}
    />
  ),
  'With support, long': () => (
    <ForceUpdateModalContent
      title="Your app is outdated"
      description={`${description} ${description}`}
      buttonText="Update now"
      enableSupport
      bottomText="Having problems in updating the app?"
      linkText="Call us"
      linkClickAction={clicked}
    />
  ),
};

/**
 * The boxes give each placeholder a fixed height to lay itself out in; the variant without the
 * illustration gets 240 instead of 400.
 */
export const loginRequiredSamples: Samples = {
  'With the boat': () => (
    <Box height={400}>
      <LoginRequiredPlaceholder />
    </Box>
  ),
  'Own message': () => (
    <Box height={240}>
      <LoginRequiredPlaceholder
        message="Login to view exclusive offers"
        illustration={false}
        onPress={clicked}
      />
    </Box>
  ),
};

/**
 * The screen variant gets a small navigation object that reports it can go back and answers goBack
 * with an alert. The root variant gets no navigation at all.
 */
export const crashScreenSamples: Samples = {
  'Of a screen': () => (
    <Box height={560}>
      <CrashScreen isRoot={false} navigation={{ goBack: clicked, canGoBack: () => true }} />
    </Box>
  ),
  'Of the app': () => (
    <Box height={560}>
      <CrashScreen isRoot />
    </Box>
  ),
};

function PriceCard({ price }: { price?: number }) {
  // The exclamation mark only quiets the type checker. Without a price, toFixed is called on
  // undefined and throws during render, which is the failure this sample needs.
  return <Text padding={16}>{price!.toFixed(2)}</Text>;
}

/**
 * The button sits outside the boundary, so it stays usable after the card has thrown. Pressing it
 * swaps { price: 5000 } for {} and back, and its label names what the next press does.
 */
function BreakableCard() {
  // Each press stores a new object, so the boundary's data changes identity together with the
  // card's props.
  const [card, setCard] = useState<{ price?: number }>({ price: 5000 });
  return (
    <>
      <WidgetBoundary data={card}>
        <PriceCard {...card} />
      </WidgetBoundary>
      <Button
        text={card.price ? 'Lose the price' : 'Find the price'}
        margin={16}
        onPress={() => setCard(card.price ? {} : { price: 5000 })}
      />
    </>
  );
}

export const widgetBoundarySamples: Samples = { 'Card that can lose its price': BreakableCard };
