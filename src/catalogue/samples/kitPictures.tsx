/*
 * Shows the kit's picture component with full, partial and empty sources, and the rating pill with
 * different kinds of rating.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { Image } from '#/ui/kit/Image';
import { TripAdvisorPill } from '#/ui/kit/TripAdvisorPill';
import { Row } from '#/ui/primitives/Row';

/**
 * The thumbnail below is this address with its own `?` appended, so the address must not already
 * carry a query.
 */
const beach = samplePicture('beach', 'kuta');

export const imageSamples: Samples = {
  'With a thumbnail, without one, missing': () => (
    <Row flexWrap="wrap" gap={8} padding={16}>
      <Image
        source={{ image: beach, thumbnail: `${beach}?dpr=0.01` }}
        width={96}
        height={96}
        borderRadius={12}
      />
      <Image source={{ image: beach }} width={96} height={96} borderTopLeftRadius={48} />
      <Image source={{}} width={96} height={96} backgroundColor="neutral003" />
    </Row>
  ),
};

/**
 * Covers a number, a string with an explicit maximum, and zero, which is falsy but still a rating.
 */
export const tripAdvisorPillSamples: Samples = {
  Ratings: () => (
    <Row gap={8} padding={16}>
      <TripAdvisorPill rating={4.5} />
      <TripAdvisorPill rating="4.5" outOf={5} />
      <TripAdvisorPill rating={0} />
    </Row>
  ),
};
