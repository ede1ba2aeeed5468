/*
 * Asks for the departure date and goes on to the departure city. Choosing a date stores it
 * together with its month, so the two answers agree, and moves on at once. A traveller who returns
 * with a date already stored also gets a button to go on without choosing again.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { PdgStep } from '#/features/shared/planner/PdgStep';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_PDG_DATE_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PDG_DEPARTURE_City } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { DatePicker } from '#/ui/kit/DatePicker';
import { Button } from '#/ui/primitives/Button';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

export const PdgDepartureDateScreen = observer(function PdgDepartureDateScreen({ navigation }: ScreenProps) {
  const { pdgStore } = rootStore;
  const { departureDate } = pdgStore.costingConfig;
  const today = dayjs();

  // Turns a month name into the next day that falls in it. Twelve steps from today meet each month
  // name once: in November, MARCH is found at step 4, in the following year. dayjs shortens a day
  // that a month lacks, so no month is skipped from the 31st. Without a preferred month nothing
  // matches and `opensAt` stays undefined.
  const chosenMonth = Array.from({ length: 12 }, (_, ahead) => today.add(ahead, 'month')).find(
    (day) => day.format('MMMM').toUpperCase() === pdgStore.selectedValue.preferredMonth?.toUpperCase(),
  );
  const goOn = () => navigation.navigate(SCREEN_PDG_DEPARTURE_City);

  function choose(date: string) {
    pdgStore.updateCostingConfig({ departureDate: date });
    // Upper case is the form in which the month is stored, so a date in March gives MARCH.
    pdgStore.setSelectedValue({ preferredMonth: dayjs(date).format('MMMM').toUpperCase() });
    // The store is written before this, so the next step already finds the new date.
    goOn();
    recordEvent(EVENT_PDG_DATE_SELECTED.name, { travelDate: date });
  }

  return (
    <PdgStep title="When is your departure date?">
      <ScrollView>
        <DatePicker
          container={false}
          min={today.format(CONSTANT_voucherDateFormat)}
          max={today.add(9, 'month').format(CONSTANT_voucherDateFormat)}
          opensAt={chosenMonth?.format(CONSTANT_voucherDateFormat)}
          showOnlyAcceptableMonths
          value={departureDate}
          onChange={choose}
        />
        {departureDate !== '' && (
          <Button text="Next" alignSelf="stretch" height={48} margin={20} onPress={goOn} />
        )}
      </ScrollView>
    </PdgStep>
  );
});
