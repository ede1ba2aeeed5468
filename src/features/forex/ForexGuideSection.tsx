import { readRecords } from '#/foundation/utils/readRecords';
import type { ForexGuide } from '#/stores/records/Forex';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { FeatureList } from './FeatureList';

interface ForexGuideSectionProps {
  title: string;
  data: ForexGuide[string];
}

/** The last two points are the advice, and stand out. */
export function ForexGuideSection({ title, data }: ForexGuideSectionProps) {
  const points = readRecords(data).map(({ pointContent }) => pointContent);
  return (
    <Column gap={16} marginBottom={32}>
      <Text role="heading" variant="title" color={CONSTANT_black1}>
        {title}
      </Text>
      {points.length > 2 && <FeatureList hideIcon features={points.slice(0, -2)} />}
      <FeatureList highlight features={points.slice(-2)} />
    </Column>
  );
}
