/*
 * Stacks an optional small line over a one-line title, with a drop-down arrow beside the title
 * unless disableDropDown is set. It handles no press itself, so a caller that offers a choice has
 * to make it pressable.
 */
import { Picture } from '#/platform/media/Picture';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_dropDownArrow } from '#/ui/tokens/images';

export interface ItineraryTitleHeaderProps {
  /**
   * The small line above the title. An empty string leaves it out, just as undefined does.
   */
  duration?: string;
  title: string;
  /** There is nothing to choose from. */
  disableDropDown?: boolean;
}

/** A city as the title of a screen. */
export function ItineraryTitleHeader({
  duration,
  title,
  disableDropDown = false,
}: ItineraryTitleHeaderProps) {
  // The title is a heading only when there is no choice. The arrow is mere decoration, so its
  // label is empty.
  return (
    <Column alignItems="center">
      {duration ? (
        <Text fontSize={11} lineHeight={14} numberOfLines={1} color={CONSTANT_black2}>
          {duration}
        </Text>
      ) : null}
      <Row alignItems="center" gap={6}>
        <Text
          role={disableDropDown ? 'heading' : undefined}
          variant="semiBold"
          fontSize={17}
          lineHeight={20}
          numberOfLines={1}
          color={CONSTANT_black2}
        >
          {title}
        </Text>
        {!disableDropDown && (
          <Picture
            source={CONSTANT_dropDownArrow}
            contentFit="contain"
            accessibilityLabel=""
            style={{ width: 8, height: 8 }}
          />
        )}
      </Row>
    </Column>
  );
}
