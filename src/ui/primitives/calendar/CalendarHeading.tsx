import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { CalendarLook } from './CalendarLook';

interface CalendarHeadingProps {
  text: string;
  /** What the arrows lead to: "month" or "year" */
  step: string;
  onPress: () => void;
  /** Left out where there is nothing earlier or later to go to. */
  onPrevious?: () => void;
  onNext?: () => void;
  look: CalendarLook;
}

/** Names what the calendar shows, between two arrows. A press on the name leads to a wider choice. */
export function CalendarHeading({ text, step, onPress, onPrevious, onNext, look }: CalendarHeadingProps) {
  const { svgProps, ...arrow } = look.iconProps ?? {};
  const { textProps, ...heading } = look.headingProps ?? {};
  return (
    <Row alignItems="center" justifyContent="space-between">
      <Pressable {...arrow} disabled={!onPrevious} aria-label={`Previous ${step}`} onPress={onPrevious}>
        <Icon name="ChevronLeft" {...svgProps} />
      </Pressable>
      <Pressable {...heading} onPress={onPress}>
        <Text {...textProps}>{text}</Text>
      </Pressable>
      <Pressable {...arrow} disabled={!onNext} aria-label={`Next ${step}`} onPress={onNext}>
        <Icon name="ChevronRight" {...svgProps} />
      </Pressable>
    </Row>
  );
}
