/*
 * Builds samples that each show several variations of the activity card side by side, wrapping to
 * new rows. The cards helper turns a list of props into a component, so a sample is plain data:
 * full, overlong and nearly empty props for each variant.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { ActivityOverviewCard, type ActivityOverviewCardProps } from '#/ui/kit/ActivityOverviewCard';
import { Row } from '#/ui/primitives/Row';

const nothing = () => {};
const snorkelling = samplePicture('activity', 'snorkelling');

/**
 * Returns a component, not an element, as Samples holds components. The variations are captured
 * once and never reordered, which makes the index a sound key.
 */
const cards = (...variations: ActivityOverviewCardProps[]) =>
  function Sample() {
    return (
      <Row flexWrap="wrap" gap={12} padding={16} backgroundColor="surfaceMuted">
        {variations.map((props, index) => (
          <ActivityOverviewCard key={index} {...props} />
        ))}
      </Row>
    );
  };

/**
 * The long content is 55 characters repeated 6 times, 330 in all, to show how a card copes with
 * overflow. The picture at port 1 is meant to fail, and the last card of each of the other two
 * samples has empty or absent texts.
 */
export const activityOverviewCardSamples: Samples = {
  Activity: cards(
    {
      image: snorkelling,
      thumbnail: snorkelling,
      title: 'Activity',
      content: 'Snorkelling at the three Gili islands, with lunch on the beach',
      pillProps: { text: 'Morning' },
      onPress: nothing,
    },
    {
      image: samplePicture('activity', 'volcano-trek'),
      title: 'Activity with a title that is far too long for one line',
      content: 'Sunrise trek up Mount Batur with breakfast on the rim. '.repeat(6),
      pillProps: { text: 'Early in the morning', backgroundColor: 'neutral007' },
    },
    { image: 'http://localhost:1/missing.jpg', title: 'Activity', content: 'The picture is missing' },
  ),
  Transfer: cards(
    {
      variant: 'transfer',
      title: 'Arrival',
      content: 'A private car takes you from the airport to your hotel in Ubud.',
      contentIconProps: { icon: 'Plane' },
      pillProps: { text: 'Arrival' },
    },
    { variant: 'transfer', contentIconProps: {}, title: '', content: '', pillProps: { text: '' } },
  ),
  'Open slot': cards(
    {
      variant: 'add',
      title: 'Open slot for activity',
      pillProps: { text: 'Evening' },
      ctaProps: { onPress: nothing, backgroundColor: 'red002' },
    },
    { variant: 'add', title: 'Day at leisure', ctaProps: { onPress: nothing, display: 'none' } },
    { variant: 'add' },
  ),
};
