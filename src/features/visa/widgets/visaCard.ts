import { CONSTANT_shade5 } from '#/ui/tokens/colors';

/** The outline that the cards of the visa screens share. */
export const visaCard = {
  borderWidth: 1,
  borderColor: CONSTANT_shade5,
  borderRadius: 8,
  backgroundColor: 'surface',
  overflow: 'hidden',
} as const;
