/*
 * Shows the date picker behind input fields and directly in the screen, for single dates and for
 * ranges. Dates pass as YYYY-MM-DD strings, whatever format is displayed.
 */
import dayjs from 'dayjs';

import type { Samples } from '#/catalogue/stories';
import { DatePicker } from '#/ui/kit/DatePicker';
import { Column } from '#/ui/primitives/Column';

/**
 * Taken once when the module loads, while the month offsets below are worked out on each draw. On
 * 2026-03-05 the value would be 2026-04-05 and the max 2026-12-05.
 */
const today = dayjs().format('YYYY-MM-DD');

export const datePickerSamples: Samples = {
  'In a sheet': () => (
    <Column gap={12} padding={16}>
      <DatePicker value="2026-03-05" inputProps={{ animated: true, placeholder: 'Departure' }} />
      <DatePicker
        screen="years"
        max={today}
        displayFormat="DD/MM/YYYY"
        inputProps={{ animated: true, placeholder: 'Date of birth', width: '100%', variant: 'error' }}
      />
      <DatePicker
        isRange
        rangePickerCta="Next"
        inputProps={{ animated: true, placeholder: 'Stay', width: '100%' }}
      />
    </Column>
  ),
  'In the screen': () => (
    <DatePicker
      container={false}
      value={dayjs().add(1, 'month').format('YYYY-MM-DD')}
      min={today}
      max={dayjs().add(9, 'month').format('YYYY-MM-DD')}
      showOnlyAcceptableMonths
    />
  ),
  'A range in the screen': () => <DatePicker container={false} isRange min={today} rangePickerCta="Next" />,
};
