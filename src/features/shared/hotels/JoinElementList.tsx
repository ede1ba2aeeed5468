import { TripAdvisorPill } from '#/ui/kit/TripAdvisorPill';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

export const TRIPADVISOR_ELEMENT_TYPE = 'TripAdvisor';
export const STAR_ELEMENT_TYPE = 'Star';

export interface RatingElement {
  type?: typeof TRIPADVISOR_ELEMENT_TYPE | typeof STAR_ELEMENT_TYPE;
  value?: number | string;
  color?: Color;
}

interface JoinElementListProps {
  /** Elements without a value are skipped. */
  list?: readonly RatingElement[];
  /** The colour of the texts and the star. */
  variant?: Color;
}

const DOT_SIZE = 6;
const DOT_MARGIN = 8;

/** A hotel's ratings and location in one line, which wraps. */
export function JoinElementList({ list = [], variant }: JoinElementListProps) {
  return (
    <Box overflow="hidden">
      {/* Every element has a dot before it. Those that would begin a line are pushed out of sight. */}
      <Row flexWrap="wrap" alignItems="center" rowGap={4} marginLeft={-(DOT_SIZE + 2 * DOT_MARGIN)}>
        {list
          .filter(({ value }) => value)
          .map((element, index) => (
            <Row key={index} alignItems="center" maxWidth="100%">
              <Box
                flexShrink={0}
                width={DOT_SIZE}
                height={DOT_SIZE}
                marginHorizontal={DOT_MARGIN}
                borderRadius={DOT_SIZE / 2}
                backgroundColor="outline"
              />
              <Element {...element} variant={variant} />
            </Row>
          ))}
      </Row>
    </Box>
  );
}

function Element({ type, value, color, variant }: RatingElement & { variant?: Color }) {
  if (type === TRIPADVISOR_ELEMENT_TYPE) return <TripAdvisorPill rating={Number(value)} />;
  const textColor = color ?? variant ?? 'textSecondary';
  if (type !== STAR_ELEMENT_TYPE) return <Text color={textColor}>{value}</Text>;
  return (
    <Row accessible aria-label={`${value} star hotel`} alignItems="center" gap={3}>
      <Text color={textColor}>{value}</Text>
      <Icon name="Star" aria-label="star" width={12} fill={variant ?? 'brand'} />
      <Text color={textColor}>hotel</Text>
    </Row>
  );
}
