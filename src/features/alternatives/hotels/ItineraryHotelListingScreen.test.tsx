/*
 * Drives the hotel listing and detail screens against a sandboxed back end and checks the
 * requests, toasts and routes that result. The sandbox is told beforehand how the next answer to a
 * path turns out: failed, lost, held back or replaced by a given reply. That has to happen before
 * the press that sends the request. Waits stand between the steps because the screens update
 * asynchronously.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { hotelInitialFilters } from '#/features/shared/hotels/list/hotelFilters';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { navigateByName } from '#/foundation/navigation/navigationService';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { openItinerary, savedItinerary } from '#tests/openItinerary';
import { arriveAt, currentRoute, goBack, goTo } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

// A mock in place of the recorder lets the first test check the event and its fields.
jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

const ALTERNATES = 'hotel/alternates';
/**
 * A function, so that each call reads the saved itinerary anew. The first test relies on this to
 * compare the hotel before and after a room is picked.
 */
const parisHotel = () => savedItinerary().hotelCostings!.costingById.hotel_10_1!;

async function openListing() {
  const { itineraryId } = (await openItinerary()).itinerary;
  await goTo('HotelDetail', { hotelData: parisHotel(), itineraryId, displayCurrency: 'INR' });
  await press('Change Hotel');
}

async function chooseStars(option: string) {
  await press('Star Rating');
  await press(option);
  // The option has to leave the screen first, or the next press could meet the filter while it is
  // still open.
  await waitFor(() => expect(screen.queryByText(option)).not.toBeOnTheScreen());
}

test('another hotel comes into the trip only when it is added, and with the room that was picked', async () => {
  const updates = () => bodiesSentTo('updatehotel');
  await openListing();
  const present = parisHotel().name;
  await press('Grand Hotel Alma');
  await press(/Change room/);
  await press('Select');
  await press('Confirm room');
  await waitFor(() => expect(currentRoute().name).toBe('HotelDetail'));
  expect(parisHotel().name).toBe(present);
  const [{ newIdentifier: picked }] = bodiesSentTo('updateroom') as [{ newIdentifier: string }];

  // The failed try must leave the screen usable, so the same button is pressed a second time.
  sandbox.nextAnswer('itinerary/hotel/updatehotel', 'fail');
  await press('Add to itinerary');
  await waitFor(() => expect(shownToasts.at(-1)).toBe('Failed'));
  await press('Add to itinerary');

  await waitFor(() =>
    expect(currentRoute()).toEqual({ name: 'Itinerary', params: { itineraryId: 'kabir-saved-europe' } }),
  );
  expect(updates().at(-1)).toMatchObject({
    configKey: 'hotel_10_1',
    planningToolId: 1004,
    roomIdentifierList: [picked],
  });
  expect(recordEvent).toHaveBeenCalledWith('App_Hotel_Changed', { originalHotel: 1001, changedHotel: 1004 });
});

test('a hotel that is changed beneath a message leads back to the itinerary once in front', async () => {
  await openListing();
  await press('Grand Hotel Alma');
  // The held answer keeps the update open while another screen comes in front. Its arrival must
  // not pull the user away from that screen.
  const answer = sandbox.holdAnswer('itinerary/hotel/updatehotel');
  await press('Add to itinerary');
  await act(async () => navigateByName('About'));
  answer();
  await waitFor(() => expect(shownToasts).toEqual(['Updated hotel']));
  expect(currentRoute().name).toBe('About');

  await goBack();
  await arriveAt('Itinerary');
});

test('after a lost answer a room can be changed again, and other hotels are compared with the present one', async () => {
  const { itineraryId } = (await openItinerary()).itinerary;
  await goTo('HotelDetail', { hotelData: parisHotel(), itineraryId, displayCurrency: 'INR' });
  await press(/Change room/);
  await press('Select');
  // The room may have been exchanged though the answer never came. The second try can still work,
  // because `HotelRooms` reads the present identifier from the itinerary before it sends the
  // request.
  sandbox.nextAnswer('itinerary/hotel/updateroom', 'lost');
  await press('Confirm room');
  await waitFor(() => expect(shownToasts).toEqual(['Failed']));
  await press('Confirm room');
  await waitFor(() => expect(shownToasts).toEqual(['Failed', 'Room updated']));

  await press('Change Hotel');
  await press('Grand Hotel Alma');
  sandbox.nextAnswer('itinerary/hotel/updatehotel', 'lost');
  await press('Add to itinerary');
  await waitFor(() => expect(shownToasts).toHaveLength(3));
  // Counted before going back: the itinerary may hold the new hotel despite the lost answer, so
  // the listing has to ask once more.
  const { length } = bodiesSentTo(ALTERNATES);
  await goBack();
  await waitFor(() => expect(bodiesSentTo(ALTERNATES)).toHaveLength(length + 1));
});

test('a picked room that does not say who sleeps in it keeps the guests of the one it replaces', async () => {
  const { itineraryId } = (await openItinerary()).itinerary;
  const questions = () => bodiesSentTo('hotel/alternaterooms');
  await goTo('HotelDetail', {
    hotelData: parisHotel(),
    itineraryId,
    displayCurrency: 'INR',
    showSelect: true,
  });
  await press(/Change room/);

  // The callback is called directly with a bare room, so the two adults expected below have to
  // come from the room it replaces.
  const { onSelect } = currentRoute().params as { onSelect: (room: object) => void };
  await act(async () => onSelect({ identifier: 'attic', name: 'Attic' }));

  await waitFor(() =>
    expect(questions().at(-1)).toMatchObject({
      identifier: 'attic',
      hotelGuestRoomConfiguration: { adultCount: 2 },
    }),
  );
});

test('the first request has the default filters, and only the latest fills the list', async () => {
  const searches = () => bodiesSentTo(ALTERNATES);
  await openListing();
  await screen.findByText('4 hotels');
  // Comparing the whole array also proves that just one request was sent.
  expect(searches()).toEqual([
    expect.objectContaining({ filters: hotelInitialFilters, hotelCostingKey: 'hotel_10_1', pageNum: 1 }),
  ]);

  // The answer for 4.5+ stars is held until the later search has filled the list. Had it won, the
  // title would say 1 hotel, which is what that filter gives in the next test.
  const answer = sandbox.holdAnswer(ALTERNATES);
  await chooseStars('4.5+ amazing');
  await chooseStars('4+ very good');
  await screen.findByText('3 hotels');
  await act(async () => answer());
  expect(screen.getByText('3 hotels')).toBeOnTheScreen();
});

test('a failure is no empty list: it offers another try, or says that the list is the old one', async () => {
  sandbox.nextAnswer(ALTERNATES, 'fail');
  await openListing();
  await press('Try again');
  await screen.findByText('4 hotels');

  sandbox.nextAnswer(ALTERNATES, 'fail');
  expect(shownToasts).toEqual([]);
  await chooseStars('4.5+ amazing');
  await screen.findByText('4 hotels');
  expect(shownToasts).toEqual(['We couldn’t update the list. Please try again.']);
  await chooseStars('4.5+ amazing');
  await screen.findByText('1 hotel');

  // A refusal, unlike the failure above, empties the old list, so the retry button takes its
  // place. The retry keeps the new filter, hence 3 hotels.
  sandbox.nextAnswer(ALTERNATES, { status: 'ERROR' });
  await chooseStars('4+ very good');
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('3 hotels');
});
