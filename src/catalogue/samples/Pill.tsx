/*
 * Shows pills in every variant of the theme, pills with icons, and a ribbon on a coloured box.
 */
import type { Samples } from '#/catalogue/stories';
import { Box } from '#/ui/primitives/Box';
import { Pill } from '#/ui/primitives/Pill';
import { Ribbon } from '#/ui/primitives/Ribbon';
import { Row } from '#/ui/primitives/Row';
import { pill } from '#/ui/theme/pill';

/**
 * The variants are read from the keys of the theme's object, so one added there appears here
 * without a change. The round pill has the number 0 as its text, a value that a plain truth test
 * would take for no text.
 */
export const pillSamples: Samples = {
  Variants: () => (
    <Row flexWrap="wrap" alignItems="center" gap={12} padding={16}>
      {Object.keys(pill).map((variant) => (
        <Pill key={variant} variant={variant} text={variant} />
      ))}
    </Row>
  ),
  'With an icon': () => (
    <Row gap={12} padding={16}>
      <Pill variant="livePrice" text="4.5/5" icon="TripAdvisor" />
      <Pill variant="round" icon="Star" text={0} paddingHorizontal={8} backgroundColor="yellow001" />
    </Row>
  ),
  Ribbon: () => (
    <Box height={80} margin={16} borderRadius={12} backgroundColor="primary006">
      <Ribbon text="Just launched" />
    </Box>
  ),
};
