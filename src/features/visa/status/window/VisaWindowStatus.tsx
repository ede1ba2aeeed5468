/*
 * Shows when the window opens, with the date on the left and a ring with the remaining days on the
 * right. The numbers come ready from `countDownToWindow`; nothing is calculated here.
 */
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white, CONSTANT_whiteAlpha } from '#/ui/tokens/colors';

import { VisaWaveBackground } from './VisaWaveBackground';

/**
 * Used for both the divider and the unfilled part of the ring.
 */
const FAINT = CONSTANT_whiteAlpha(0.3);

interface VisaWindowStatusProps {
  welcomeText?: string;
  dateText: string;
  /** The days until the application window opens. */
  count: number;
  countText?: string;
  /**
   * From 0 to 100. It grows with the days that are left, so the ring empties as the opening comes
   * closer.
   */
  fillPercentage: number;
}

export function VisaWindowStatus({
  welcomeText = 'Your visa application window opens on',
  dateText,
  count,
  countText = 'days',
  fillPercentage,
}: VisaWindowStatusProps) {
  // Setting the horizontal padding to 0 leaves the band's default of 16 above and below, and lets
  // the two halves bring their own 12. The ring's own text is hidden, and the count is laid over
  // its middle by absolute position.
  return (
    <VisaWaveBackground minHeight={134} paddingHorizontal={0}>
      <Column flex={1} gap={6} paddingHorizontal={12}>
        <Text textAlign="center" color="textInverse">
          {welcomeText}
        </Text>
        <Text variant="heading" textAlign="center" color="textInverse">
          {dateText}
        </Text>
      </Column>
      <Box width={1} height={86} backgroundColor={FAINT} />
      <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal={12}>
        <CircularPercentIndicator
          percent={fillPercentage}
          width={86}
          height={86}
          completedColor={CONSTANT_white}
          incompleteColor={FAINT}
          textHide
        />
        <Column position="absolute" alignItems="center">
          <Text variant="title" color="textInverse">
            {count}
          </Text>
          <Text variant="caption" color="textInverse">
            {countText}
          </Text>
        </Column>
      </Box>
    </VisaWaveBackground>
  );
}
