import { Fragment, type ReactNode } from 'react';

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
  separator?: ReactNode;
  /** The colour of the texts and the star. */
  variant?: Color;
}

const dot = <Box width={6} height={6} marginHorizontal={8} borderRadius={3} backgroundColor="outline" />;

/** A hotel's ratings and whereabouts in one wrapping line. */
export function JoinElementList({ list = [], separator = dot, variant }: JoinElementListProps) {
  return (
    <Row flexWrap="wrap" alignItems="center" rowGap={4}>
      {list
        .filter(({ value }) => value)
        .map((element, index) => (
          <Fragment key={index}>
            {index > 0 && separator}
            <Element {...element} variant={variant} />
          </Fragment>
        ))}
    </Row>
  );
}

function Element({ type, value, color, variant }: RatingElement & { variant?: Color }) {
  if (type === TRIPADVISOR_ELEMENT_TYPE) return <TripAdvisorPill rating={Number(value)} />;
  const textColor = color ?? variant ?? 'textSecondary';
  if (type !== STAR_ELEMENT_TYPE) return <Text color={textColor}>{value}</Text>;
  return (
    <Row accessible aria-label={`${value} star hotel`} alignItems="center" gap={3}>
      <Text color={textColor}>{value}</Text>
      <Icon name="Star" width={12} fill={variant ?? 'brand'} />
      <Text color={textColor}>hotel</Text>
    </Row>
  );
}
