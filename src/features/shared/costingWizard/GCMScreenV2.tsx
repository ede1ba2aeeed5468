import {
  EVENT_DEPARTURE_CITY_SELECTED,
  EVENT_DEPARTURE_DATE_SELECTED,
  EVENT_DEPARTURE_PAX_SELECTED,
} from '#/foundation/constants/analyticsEvents';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { createStack } from '#/ui/navigation/createStack';

import { CitySelection } from './CitySelection';
import { DatePickerScreen } from './DatePickerScreen';
import { GCMProvider } from './gcmFlow';
import { PaxConfigScreen } from './PaxConfigScreen';

const Steps = createStack({
  DatePicker: { component: DatePickerScreen },
  CitySelection: { component: CitySelection },
  PaxConfig: { component: PaxConfigScreen },
});

/** Collects when, from where and who, and hands them to the flow that opened it. */
export function GCMScreenV2({ route }: ScreenProps<'wizard/GCM'>) {
  const {
    initialState,
    initialScreen,
    dateScreenParams,
    cityScreenParams,
    paxScreenParams,
    loginScreenParams,
  } = route.params ?? {};
  const defaultsWith = (event: { name: string }) => ({ eventName: event.name, loginScreenParams });

  return (
    <GCMProvider initialState={initialState}>
      <Steps
        initialRouteName={initialScreen}
        initialParams={{
          DatePicker: { ...defaultsWith(EVENT_DEPARTURE_DATE_SELECTED), ...dateScreenParams },
          CitySelection: { ...defaultsWith(EVENT_DEPARTURE_CITY_SELECTED), ...cityScreenParams },
          PaxConfig: { ...defaultsWith(EVENT_DEPARTURE_PAX_SELECTED), ...paxScreenParams },
        }}
      />
    </GCMProvider>
  );
}
