/*
 * Renders a component that can be made to fail, and checks what each kind of boundary puts in its
 * place and where the button then leads. `withErrorBoundary` is tried on a screen with history, on
 * one without and at the root, and `WidgetBoundary` inside a larger view. Logging and restarting
 * are mocked, so the tests can tell that they were called without anything being restarted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { restartApp } from '#/platform/app/appRestart';
import { standInStores } from '#tests/standInStores';

import { WidgetBoundary } from './WidgetBoundary';
import { withErrorBoundary } from './withErrorBoundary';

// Jest lifts these calls above the imports, so the boundaries get the mocks too.
jest.mock('#/foundation/logging/logError');
jest.mock('#/platform/app/appRestart');

// React tells of every failure too.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

/**
 * Without a price, `toFixed` is read from undefined and the drawing throws a TypeError. The `!`
 * only quiets the type check.
 */
function Price({ trip }: { trip: { price?: number } }) {
  return <Text>{trip.price!.toFixed(2)}</Text>;
}

/**
 * Matches the second argument of `logError` as long as it carries React's account of where the
 * error happened.
 */
const told = expect.objectContaining({ errorInfo: expect.anything() });

it('replaces a broken screen by one that leads back', () => {
  const navigation = { goBack: jest.fn(), canGoBack: () => true };
  const Screen = withErrorBoundary()(Price);
  render(<Screen trip={{ price: 5 }} navigation={navigation} />);
  expect(screen.getByText('5.00')).toBeOnTheScreen();

  // The screen is first drawn well and fails on an update, which the boundary has to catch just as
  // it would a failure at first.
  screen.rerender(<Screen trip={{}} navigation={navigation} />);
  expect(screen.getByText(/^Yikes, our bad/)).toBeOnTheScreen();
  expect(logError).toHaveBeenCalledWith(expect.any(TypeError), told);
  fireEvent.press(screen.getByRole('button', { name: 'Go Back' }));
  expect(navigation.goBack).toHaveBeenCalled();
});

// The selected trip decides which tabs are home: none leads to the first route, an id to the
// second.
it.each([
  ['', 'PreTripHomeTabs'],
  ['meera-europe', 'BookedItineraryTabs'],
])('leads home from a broken screen that is the only one (trip "%s")', (selectedItineraryId, home) => {
  const dispatch = jest.fn();
  updateNavigationService({ current: { dispatch, navigate: jest.fn(), goBack: jest.fn() } });
  standInStores({ itineraries: { selectedItineraryId, endVisit: jest.fn() } });
  const Screen = withErrorBoundary()(Price);
  render(<Screen trip={{}} navigation={{ goBack: jest.fn(), canGoBack: () => false }} />);

  fireEvent.press(screen.getByRole('button', { name: 'Go Back' }));
  // `lastCall` is the list of arguments, hence the array around the one action.
  expect(dispatch.mock.lastCall).toMatchObject([{ type: 'RESET', payload: { routes: [{ name: home }] } }]);
});

it('offers a restart where there is no way back', () => {
  const App = withErrorBoundary({ isRoot: true })(Price);
  render(<App trip={{}} />);
  expect(screen.getByText(/^We feel awful/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Restart' }));
  expect(restartApp).toHaveBeenCalled();
});

it('leaves out a broken widget until its data change', () => {
  const draw = (trip: { price?: number }) => (
    <>
      <Text>Bali</Text>
      <WidgetBoundary data={trip}>
        <Price trip={trip} />
      </WidgetBoundary>
    </>
  );
  // Drops the calls counted so far, since the count below has to cover this test's failure alone.
  jest.mocked(logError).mockClear();
  const broken = {};
  render(draw(broken));
  // Passing the same object again leaves `data` unchanged, so the boundary doesn't retry and
  // nothing is logged a second time. A fresh `{}` would count as new data.
  screen.rerender(draw(broken));
  expect(screen.getByText('Bali')).toBeOnTheScreen();
  expect(logError).toHaveBeenCalledTimes(1);

  screen.rerender(draw({ price: 5 }));
  expect(screen.getByText('5.00')).toBeOnTheScreen();
});
