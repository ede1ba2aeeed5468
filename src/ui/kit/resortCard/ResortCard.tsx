/*
 * Chooses the component for a variant and passes it the remaining props. The variant itself is not
 * passed on, so the default in each card has to match its key here.
 */
import { ResortCardDark } from './ResortCardDark';
import { ResortCardDarkV1 } from './ResortCardDarkV1';
import { ResortCardLightV1 } from './ResortCardLightV1';
import { ResortCardLightV2 } from './ResortCardLightV2';
import { ResortCardLightV3 } from './ResortCardLightV3';
import type { ResortCardProps } from './ResortCardProps';

const cards = {
  default: ResortCardDark,
  darkV1: ResortCardDarkV1,
  lightV1: ResortCardLightV1,
  lightV2: ResortCardLightV2,
  lightV3: ResortCardLightV3,
};

/** A hotel or a resort deal. A variant that doesn't exist shows nothing. */
export function ResortCard({ variant = 'default', ...props }: ResortCardProps) {
  // Looks at own keys alone, so a variant such as "toString" doesn't pick up an inherited member.
  const Card = Object.hasOwn(cards, variant) ? cards[variant as keyof typeof cards] : undefined;
  return Card ? <Card {...props} /> : null;
}
