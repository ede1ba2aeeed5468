import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { DatePicker } from '#/ui/kit/DatePicker';
import { Button } from '#/ui/primitives/Button';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

import { useGcmContext } from './gcmFlow';
import { GCMLayout } from './GCMLayout';
import type { StayPeriod } from './GCMState';
import { useCompleteStep } from './useCompleteStep';

export function DatePickerScreen({ route }: ScreenProps<'DatePicker'>) {
  const {
    title = 'Select departure date',
    isRange = false,
    minDate = '',
    maxDate = dayjs().add(12, 'month').format(CONSTANT_voucherDateFormat),
  } = route.params ?? {};
  const [{ departureDate: stored }] = useGcmContext();
  const completeStep = useCompleteStep(route.params);
  const [hasNoNight, setHasNoNight] = useState(false);

  // The date of an itinerary that was saved long ago may not be on offer any more.
  const isOnOffer = (day: string) => day >= minDate && day <= maxDate;
  const day = typeof stored === 'string' && isOnOffer(stored) ? stored : '';
  const period =
    stored && typeof stored === 'object' && isOnOffer(stored.start) && isOnOffer(stored.end)
      ? stored
      : undefined;

  const complete = (date: string | StayPeriod) => completeStep({ departureDate: date }, { date });

  return (
    <GCMLayout title={title}>
      <ScrollView>
        <DatePicker
          container={false}
          min={minDate}
          max={maxDate}
          showOnlyAcceptableMonths
          value={day}
          onChange={complete}
          isRange={isRange}
          rangeValues={period}
          rangePickerCta="Next"
          mobileProps={hasNoNight ? { ctaProps: { disabled: true } } : undefined}
          onRangeDateChange={({ start, end }) => setHasNoNight(start === end)}
          onPress={({ start, end }) => start && end && complete({ start, end })}
        />
        {!isRange && day !== '' && (
          <Button
            text="Next"
            alignSelf="center"
            width={320}
            maxWidth="90%"
            height={48}
            marginBottom={16}
            onPress={() => complete(day)}
          />
        )}
      </ScrollView>
    </GCMLayout>
  );
}
