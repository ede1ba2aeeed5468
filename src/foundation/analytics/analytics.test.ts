/*
 * Runs the analytics modules as different builds would and checks what reaches the sandbox. Each
 * test calls `load` with an environment, uses the functions it returns, lets the batches leave,
 * and then reads the recorded requests and reports. The imports above are types alone, because the
 * real modules must be loaded after the environment is set.
 */
import type * as StoreService from '#/foundation/navigation/storeRegistry';
import type * as SandboxFetch from '#tests/sandboxFetch';

import type * as RecordEvent from './recordEvent';
import type * as ScreenTracker from './screenTrackerV2';
import type * as Toggle from './toggleAnalyticsByEnvironment';
import type * as UserDetails from './userDetails';

const SANDBOX = 'http://localhost:4100/';

const setScreenTrack = jest.fn();

/** The modules as a build for this environment has them, but with the sandbox as back end. */
function load(environment: string) {
  process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
  process.env.EXPO_PUBLIC_PRODUCT_URL = SANDBOX;
  process.env.EXPO_PUBLIC_DEVICE_SERVICES_URL = `${SANDBOX}device/`;
  // recordEvent decides once, when its module loads, whether it records. Without the reset, the
  // second test would keep the modules of the first.
  jest.resetModules();
  // The registry is required after the reset, so that the stores set here are in the same instance
  // that the analytics modules read.
  const stores = jest.requireActual<typeof StoreService>('#/foundation/navigation/storeRegistry');
  stores.updateStoreService({
    deviceLocaleStore: { deviceLocale: 'in' },
    leadSourceStore: {
      screenTrack: { previous_screen: 'Splash', current_screen: 'Starter' },
      activeDeeplink: {
        uri: 'https://go.example',
        type: 'DeepLinkClick',
        '+clicked_branch_link': true,
        $a: 1,
        b: 2,
      },
      setScreenTrack,
    },
  } as never);
  const modules = {
    ...jest.requireActual<typeof SandboxFetch>('#tests/sandboxFetch'),
    ...jest.requireActual<typeof Toggle>('./toggleAnalyticsByEnvironment'),
    ...jest.requireActual<typeof RecordEvent>('./recordEvent'),
    ...jest.requireActual<typeof UserDetails>('./userDetails'),
    ...jest.requireActual<typeof ScreenTracker>('./screenTrackerV2'),
  };
  // Loading Expo again has replaced the sandbox's `fetch` by its own.
  globalThis.fetch = modules.sandboxFetch;
  modules.toggleAnalyticsByEnvironment();
  return modules;
}

/** Reports leave in batches. */
const untilReported = () => jest.advanceTimersByTimeAsync(5000);

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
});

test('a production build sends events to the back end and both services', async () => {
  const { sandbox, recordEvent, screenTrackerV2 } = load('production');
  recordEvent('TripFeed', { click: 'positive_click', sessionId: 'mine' });
  // A reserved name is logged and dropped. The `screen_view` expected among the reports below
  // therefore can't come from this call.
  recordEvent('screen_view');
  expect(screenTrackerV2('Starter', 'About')).toBe(true);
  // Staying on the same screen is no change, so nothing is tracked.
  expect(screenTrackerV2('About', 'About')).toBe(false);
  await untilReported();

  const sent = sandbox.requests.filter(({ path }) => path === 'lead-intel/event').map(({ body }) => body);
  // The caller's `sessionId` of "mine" gives way to the generated one, as the fixed fields are
  // spread last. Of the link fields `$a` is dropped for its dollar sign, while `b` is kept.
  const attributes = {
    click: 'positive_click',
    sessionId: expect.stringMatching(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/),
    isPostTrip: true,
    lead_source: {
      uri: 'https://go.example',
      type: 'DeepLinkClick',
      previous_screen: 'Splash',
      current_screen: 'Starter',
      device_type: 'Android OS',
      branch: { '+clicked_branch_link': true, b: 2 },
    },
  };
  expect(sent).toEqual([{ name: 'TripFeed', attributes }]);
  const reports = sandbox.world.deviceServices.reports.map(({ service, name }) => `${service} ${name}`);
  // Reports starting with "http" are left out, and sorting makes the check independent of the
  // order in which the services report.
  expect(reports.filter((name) => !name.startsWith('http')).sort()).toEqual([
    'analytics TripFeed',
    'analytics screen_view',
    'marketing TripFeed',
    'marketing screen',
  ]);
});

test('any other build only identifies the user and keeps the screens', async () => {
  const { sandbox, recordEvent, screenTrackerV2, setUserDetails, setUserAttributes } = load('staging');
  recordEvent('TripFeed');
  screenTrackerV2('Starter', 'About');
  // With no email given, the expected address is made from the phone number.
  setUserDetails({ id: '1', name: 'Meera', email: '', phoneNumber: '9000000001' });
  setUserAttributes('visaSupport', false);
  // An undefined attribute leaves no report, whereas the `false` above is a value and does.
  setUserAttributes('region', undefined);
  await untilReported();

  expect(setScreenTrack).toHaveBeenCalledWith({ previous_screen: 'Starter', current_screen: 'About' });
  const reports = sandbox.world.deviceServices.reports.map(({ service, data }) => ({ service, data }));
  // The list is complete, so it also proves that the recorded event and the screen change reached
  // neither service.
  expect(reports).toEqual(
    [
      { userId: '1' },
      { email: '9000000001@no-mail.invalid' },
      { phone: '9000000001' },
      { firstName: 'Meera' },
      { visaSupport: false },
    ].map((data) => ({ service: 'marketing', data })),
  );
});
