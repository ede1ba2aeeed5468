/*
 * Tells on the blue wave band that the visa is issued on arrival, with a large glyph beside title
 * and info.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_visaIcon } from '#/ui/tokens/glyphNames';

import { VisaWaveBackground } from './VisaWaveBackground';

/**
 * Its padding of 24 replaces the band's default of 16. Both texts are optional, and their elements
 * stay in place without them.
 */
export function VisaOnArrivalWidget({ title, info }: { title?: string; info?: string }) {
  return (
    <VisaWaveBackground gap={16} padding={24}>
      <FontIcon name={CONSTANT_visaIcon} size={44} color={CONSTANT_white} />
      <Column flex={1} gap={4}>
        <Text variant="heading" color="textInverse">
          {title}
        </Text>
        <Text color="textInverse">{info}</Text>
      </Column>
    </VisaWaveBackground>
  );
}
