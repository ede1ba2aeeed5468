import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { createStack } from '#/ui/navigation/createStack';
import { ThemeProvider } from '#/ui/primitives/ThemeProvider';
import { theme } from '#/ui/tokens/colors';
import '#tests/openRoute';
import { press } from '#tests/controls';
import { sandbox } from '#tests/sandboxFetch';

import type { GCMParams } from './GCMParams';
import { toPaxRooms } from './paxRooms';
import { wizardRoute } from './routes';

jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));
beforeEach(async () => {
  jest.mocked(recordEvent).mockClear();
  await registerTokenV2(sandbox.world.people.meera.token);
});

const Host = createStack(wizardRoute);
const march = { minDate: '2040-03-05', maxDate: '2040-03-28' };
const metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 400, height: 860 },
};

function openWizard(params: GCMParams) {
  render(
    <ThemeProvider theme={theme}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer>
          <Host initialParams={{ 'wizard/GCM': params }} />
        </NavigationContainer>
      </SafeAreaProvider>
    </ThemeProvider>,
  );
}

const search = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Search...'), text);

test('the last handler gets all three choices, and each step records its event', async () => {
  const cta = jest.fn();
  const rooms = [{ adultCount: 2, childAges: [0, 7] }];
  openWizard({
    initialState: { paxConfig: toPaxRooms(rooms) },
    dateScreenParams: { ...march, nextScreen: 'CitySelection' },
    cityScreenParams: { nextScreen: 'PaxConfig', eventName: 'City_Chosen' },
    paxScreenParams: { cta },
  });

  await press('12');
  await search('HENN');
  await press('Chennai, IN');
  await press('Add Room');
  await press('Next');

  expect(cta.mock.calls).toEqual([
    [
      {
        departureDate: '2040-03-12',
        departureCity: expect.objectContaining({ airportCode: 'MAA' }),
        paxConfig: [expect.objectContaining({ child: 2 }), { adult: 2, child: 0, childAge: [] }],
      },
    ],
  ]);
  expect(jest.mocked(recordEvent).mock.calls).toEqual([
    ['App_Departure_Date_Selected', { date: '2040-03-12' }],
    ['City_Chosen', { city: 'Chennai, IN' }],
    ['App_Pax_Selected', { pax: [...rooms, { adultCount: 2, childAges: [] }] }],
  ]);
});

test.each([
  ['a stored day', '2040-03-12', true],
  ['no day', null, false],
  ['a day before the earliest', '2040-03-04', false],
  ['a stored period', { start: '2040-03-12', end: '2040-03-14' }, true],
  ['a period that begins too early', { start: '2040-03-04', end: '2040-03-14' }, false],
])('"Next" with %s', async (_, departureDate, leadsOn) => {
  const cta = jest.fn();
  const isRange = departureDate instanceof Object;
  openWizard({ initialState: { departureDate }, dateScreenParams: { ...march, isRange, cta } });
  await screen.findByText('March 2040');

  screen.queryAllByText('Next').forEach((button) => fireEvent.press(button));
  expect(cta.mock.calls.map(([state]) => state.departureDate)).toEqual(leadsOn ? [departureDate] : []);
});

test('a period is handed over by "Next", once it has a night', async () => {
  const cta = jest.fn();
  openWizard({ dateScreenParams: { ...march, isRange: true, cta } });

  await press('12', '12');
  fireEvent.press(screen.getByText('Next'));
  await press('12', '15');
  expect(cta).not.toHaveBeenCalled();
  await press('Next');
  expect(cta.mock.calls[0][0].departureDate).toEqual({ start: '2040-03-12', end: '2040-03-15' });
});

test('without the list of cities one can try again, or skip the step, which records nothing', async () => {
  const cta = jest.fn();
  sandbox.nextAnswer('location/indianCities/all', 'fail');
  openWizard({ initialScreen: 'CitySelection', cityScreenParams: { enableDepartOutsideIndia: true, cta } });
  await screen.findByText('Try again');

  await press('Skip this step');
  expect(cta.mock.calls[0][0].departureCity).toMatchObject({ airportCode: '$$$', label: 'Outside India' });
  expect(recordEvent).not.toHaveBeenCalled();

  await press('Try again');
  await screen.findByText('Chennai, IN');
});

test('destinations are trending until something is typed, then all cities are searched', async () => {
  openWizard({
    initialScreen: 'CitySelection',
    cityScreenParams: { showTrendingCities: true, domesticCities: false },
  });
  await screen.findByText('Trending destinations');

  await search('angko');
  await screen.findByText('Bangkok');
  await search('bkok');
  await screen.findByText('Search not found');
  await search('');
  await screen.findByText('Trending destinations');
});
