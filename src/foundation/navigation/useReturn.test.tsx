import { act } from '@testing-library/react-native';

import { wait } from '#/foundation/utils/wait';
import { rootStore } from '#/stores/rootStore';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { goBack, goTo, openRoute } from '#tests/openRoute';
import { requestsTo } from '#tests/sandboxFetch';

const setConnected = (isConnected: boolean) =>
  act(async () => rootStore.appState.setConnectionStatus(isConnected));

const settle = () => act(() => wait(300));

test.each([
  ['TripFeedHome', 'mobile/feeds'],
  ['TripFeedHome', 'mobile/footers'],
  ['Bookings', 'mobile/voucher'],
  ['CheckList', /checklist$/],
  ['PaymentHome', 'paymentMetaInfo'],
  ['PaymentSummary', 'paymentInfo'],
] as const)('%s loads %s once whenever the traveller is back', async (route, path) => {
  const setting = { as: 'meera', trip: 'meera-europe' } as const;
  const params = { itineraryId: 'meera-bangkok' };
  await (route === 'PaymentSummary' ? openRoute(route, { ...setting, params }) : openRoute(route, setting));
  await settle();

  let before = requestsTo(path).length;
  async function loads(times: number) {
    await settle();
    expect(requestsTo(path)).toHaveLength(before + times);
    before += times;
  }

  await leaveApp();
  await loads(0);
  await returnToApp();
  await loads(1);

  await setConnected(false);
  await loads(0);
  await setConnected(true);
  await loads(1);

  await leaveApp();
  await setConnected(false);
  await returnToApp();
  await setConnected(true);
  await loads(1);

  await goTo('About');
  await leaveApp();
  await returnToApp();
  await setConnected(false);
  await setConnected(true);
  await loads(0);
  await goBack();
  await loads(1);
});
