import { Box } from '#/ui/primitives/Box';
import type { IconLabelProps } from '#/ui/primitives/IconLabel';

const bullet = (
  <Box width={5} height={5} marginTop={7} marginRight={4} borderRadius={3} backgroundColor="neutral005" />
);

/** Texts as the `content` of an `ItineraryAddons` card, each behind a dot. */
export const toBulletList = (texts: readonly string[] = []): IconLabelProps[] =>
  texts.map((label) => ({ icon: bullet, label }));
