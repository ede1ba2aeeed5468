/*
 * Shows the offline chat banner and the star rating. The ratings are fixed except in one sample,
 * which keeps its own state so that stars can be pressed.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { StarRating } from '#/features/feedback/agent/StarRating';
import { ChatOfflineBanner } from '#/features/tripFeed/ChatOfflineBanner';
import { CONSTANT_thirdColor } from '#/ui/tokens/colors';

export const chatOfflineBannerSamples: Samples = {
  'Support Offline Message': () => <ChatOfflineBanner time="10:30 PM" />,
};

function Rateable() {
  // Starts at 4 of 5. StarRating hands the new rating straight to the setter, and the changed
  // state comes back as its prop.
  const [rating, setRating] = useState(4);
  return <StarRating numOfStars={5} rating={rating} clickAction={setRating} />;
}

export const starRatingSamples: Samples = {
  'Rating Icon': () => <StarRating numOfStars={1} rating={0} />,
  'Rating Icon Active State': () => <StarRating numOfStars={1} rating={1} />,
  'Rating Icon Custom Color': () => (
    <StarRating numOfStars={1} rating={1} activeColor={CONSTANT_thirdColor} />
  ),
  'Multiple Rating Icon': Rateable,
  'Rating Icon Custom Color With Active State': () => (
    <StarRating numOfStars={5} rating={3} activeColor={CONSTANT_thirdColor} />
  ),
};
