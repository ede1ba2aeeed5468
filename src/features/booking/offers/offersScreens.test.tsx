/*
 * Two screens are driven through a sandboxed back end: the showcase of bank offers and coupons,
 * and the screen that applies an offer to an itinerary. The showcase tests open the route as a
 * guest or as a logged-in traveller and read what is shown and what was requested. The last test
 * hands its own mock functions to the route as parameters, so it decides whether an offer is
 * accepted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

describe('the showcase', () => {
  it('shows a guest the bank offers, and asks them to log in for the coupons', async () => {
    await openRoute('OfferCoupon');
    const explore = await screen.findByRole('button', { name: 'Explore HARBOUR' });
    screen.getByText('Login to view exclusive offers');
    // A guest gets the login hint instead of a request for coupons that would need a user id.
    expect(sandbox.requests.filter(({ path }) => path.startsWith('coupon/generic'))).toEqual([]);

    await act(async () => fireEvent.press(explore));
    expect(lastNavigation().name).toBe('PreTripHomeTabs');
  });

  it('loads again a list that has failed', async () => {
    // The failure has to be queued before the route opens, because opening it sends the request.
    sandbox.nextAnswer('coupon/generic/user/:userId', 'fail');
    await openRoute('OfferCoupon', { as: 'meera' });
    fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText('HOLIDAY5000');
  });
});

it('applies coins and stays, and goes back once a listed coupon is applied', async () => {
  const itineraryId = 'meera-saved-paris';
  // The first coupon is refused and later ones are accepted, so the same press first has to leave
  // the traveller on the screen with a toast and then close it.
  const applyCoupon = jest.fn().mockRejectedValueOnce(new Error('Refused')).mockResolvedValue(undefined);
  const applyCredit = jest.fn().mockResolvedValue(undefined);
  const params = { applyCoupon, applyCredit, itineraryId, coinUsed: 500, domestic: true, cost: 90_000 };
  await openRoute('ApplyCoupons', { as: 'meera', params });

  fireEvent.press(await screen.findByText('Use coins'));
  fireEvent.press(await screen.findByLabelText('Apply coins'));
  // Coins share the store's code field with coupons: 500 coins are kept as the text "500 coins",
  // while applyCredit gets the number 500.
  await waitFor(() => expect(rootStore.couponAppliedStore.code).toBe('500 coins'));
  expect(applyCredit).toHaveBeenCalledWith({ coupon: 500, itineraryId });

  fireEvent.press(await screen.findByLabelText('Apply HOLIDAY5000'));
  await waitFor(() => expect(shownToasts).toEqual([expect.stringMatching(/^Oops! Please call \d+$/)]));
  expect(currentRoute().name).toBe('ApplyCoupons');
  fireEvent.press(await screen.findByLabelText('Apply HOLIDAY5000'));
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(applyCoupon).toHaveBeenLastCalledWith({ coupon: 'HOLIDAY5000', itineraryId });
});
