import { Fragment } from 'react';

import { useNow } from '#/features/campaigns/useNow';
import { twoDigits } from '#/foundation/utils/twoDigits';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface CountdownTimerProps {
  /** A point in time. From then on it shows zeros. */
  until: number;
  fontSize: number;
  /** Names the units under the numbers. */
  timeDesc?: boolean;
}

export function CountdownTimer({ until, fontSize, timeDesc = false }: CountdownTimerProps) {
  const seconds = Math.max(0, (until - useNow()) / 1000);
  const days = Math.floor(seconds / 86_400);
  const fields = [
    ...(days > 0 ? [{ value: String(days), unit: 'day' }] : []),
    { value: twoDigits((seconds / 3600) % 24), unit: 'hrs' },
    { value: twoDigits((seconds / 60) % 60), unit: 'min' },
    { value: twoDigits(seconds % 60), unit: 'sec' },
  ];
  const digits = { variant: 'semiBold', fontSize, lineHeight: fontSize * 1.25, color: 'primary019' } as const;

  return (
    <Row
      accessible
      role="timer"
      aria-label={fields.map(({ value, unit }) => `${value} ${unit}`).join(' ')}
      alignItems="flex-start"
    >
      {fields.map(({ value, unit }, index) => (
        <Fragment key={unit}>
          {index > 0 && <Text {...digits}>{' : '}</Text>}
          <Column alignItems="center">
            <Text {...digits} fontVariant={['tabular-nums']}>
              {value}
            </Text>
            {timeDesc && (
              <Text fontSize={16} lineHeight={20} color="textInverse">
                {unit}
              </Text>
            )}
          </Column>
        </Fragment>
      ))}
    </Row>
  );
}
