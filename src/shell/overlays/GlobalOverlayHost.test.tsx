/*
 * Drives the whole overlay host through the real stores and the deep link router, and checks what
 * appears, what closes and where navigation goes. Navigation is a mock registered once for the
 * whole run, while the server's answers come from a sandbox that is reset before each test. The
 * stores are shared by the tests and are not rebuilt between them, so a test has to close what it
 * opens. The version comparison is also tested by itself, from a table.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import * as deviceFacts from '#/platform/device/deviceFacts';
import { rootStore } from '#/stores/rootStore';
import { pressShownButton } from '#tests/controls';
import { sandbox } from '#tests/sandboxFetch';

import { GlobalOverlayHost } from './GlobalOverlayHost';
import { isOlderVersion } from './isOlderVersion';

/**
 * Outlives the single test, so its recorded calls are cleared in beforeEach.
 */
const navigate = jest.fn();

// The router is called from outside React and reaches stores and navigation through these
// services, so both are registered before the first test.
beforeAll(() => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
});

beforeEach(() => {
  sandbox.reset();
  navigate.mockClear();
});

it('runs what a dialog is to do once it is closed, and shows the next one without it', async () => {
  const { infoStore } = rootStore;
  const action = jest.fn();
  render(<GlobalOverlayHost />);

  infoStore.setError({ title: 'Oops!', message: 'No network', actionText: 'Go Back', action });
  await screen.findByText('Oops!');
  pressShownButton('Go Back');
  expect(action).toHaveBeenCalledTimes(1);
  // The dialog stays mounted after its store is reset and leaves in its own time, hence the wait.
  await waitFor(() => expect(screen.queryByText('Oops!')).not.toBeOnTheScreen(), { timeout: 5000 });

  infoStore.setError({ title: 'Again', message: '' });
  await screen.findByText('Again');
  pressShownButton('Okay!');
  expect(infoStore.error.isVisible).toBe(false);
  // Still one call: the second dialog has no action and must not inherit the first one's.
  expect(action).toHaveBeenCalledTimes(1);
});

it('opens and closes an info card whose data are spoilt', async () => {
  render(<GlobalOverlayHost />);
  // `isVisible` and `onClose` must lose against the overlay's own props, and the two texts must
  // count as empty lists. With no actions left, the card offers its "Okay!" button.
  const spoilt = { isVisible: false, onClose: 'later', actions: 'Explore', bulletedList: 'one, two' };
  act(() => deepLinkRouter('InfoCardModal', { title: 'Market day', ...spoilt }));
  expect(await screen.findByText('Market day')).toBeOnTheScreen();
  pressShownButton('Okay!');
  expect(rootStore.appOverlayStore.infoCardModal.isVisible).toBe(false);
});

it('leaves an info card open that another one has led to', async () => {
  render(<GlobalOverlayHost />);
  const actions = [{ text: 'More', link: 'InfoCardModal', screenProps: { title: 'Evening market' } }];
  act(() => deepLinkRouter('InfoCardModal', { title: 'Market day', actions }));
  fireEvent.press(await screen.findByText('More'));
  // Waits past the 500 ms after which a followed link closes its card. A shorter wait would pass
  // even if the second card were about to be closed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.getByText('Evening market')).toBeOnTheScreen();
  expect(rootStore.appOverlayStore.infoCardModal.isVisible).toBe(true);
});

it('sends an invited guest to the login and says where they come from', async () => {
  render(<GlobalOverlayHost />);
  act(() => deepLinkRouter('JournalHome', { authenticatedScreen: 'true', day: 2 }));
  await screen.findByText('Please login to access this screen');
  pressShownButton('Log in or Sign up');
  // Compares just the first two arguments of the latest call. `day` is passed on as a parameter,
  // whereas `authenticatedScreen` must be gone.
  await waitFor(() =>
    expect(navigate.mock.lastCall?.slice(0, 2)).toEqual([
      'AppLogin',
      { deeplink: true, passThrough: { screenName: 'JournalHome', params: { day: 2 } } },
    ]),
  );
  expect(rootStore.appOverlayStore.isLoginIndentModalOpen).toBe(false);
});

describe('an app that is too old', () => {
  it('can only be updated', async () => {
    // Has to come before the render, because the dialog asks for the version while it is drawn.
    jest.spyOn(deviceFacts, 'getAppVersion').mockReturnValue('0.9.12');
    render(<GlobalOverlayHost />);
    expect(await screen.findByText('Your app is outdated')).toBeOnTheScreen();
    expect(screen.queryByText('Call us')).toBeNull();
    // `void` keeps the assigned value from being returned to act.
    act(() => void (rootStore.chatDetailsStore.isChatActive = true));
    expect(screen.getByText('Call us')).toBeOnTheScreen();
  });

  // Missing parts count as 0, so 4.2 equals 4.2.0. Parts compare as numbers: 2 is below 10
  // although "2" sorts after "10". A minimum that is absent or no version makes nothing old.
  it.each([
    ['4.2', '4.2.0', false],
    ['4.2.0', '4.10.0', true],
    ['4.10.0', '4.9.9', false],
    ['4.2.1', '4.2', false],
    ['4.2.1', undefined, false],
    ['4.2.1', 'soon', false],
  ])('%s is older than %s: %s', (version, minimum, isOlder) => {
    expect(isOlderVersion(version, minimum)).toBe(isOlder);
  });
});
