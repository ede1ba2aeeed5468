/*
 * Walks through the planner as a traveller would, from opening the Pdg route to the finished
 * itinerary, against a sandbox back end. Helpers answer the early steps; the tests then check the
 * tab labels, the requests that were sent and the shared pdgStore. Answers queued with
 * sandbox.nextAnswer replace the normal ones, one request each, which lets a test fail a list and
 * have the retry succeed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { rootStore } from '#/stores/rootStore';
import { enter, press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

dayjs.extend(utc);

const { pdgStore } = rootStore;
// The back end lists the months on sale from its own month on.
const today = dayjs.utc();
/**
 * Three months ahead is well inside the nine on offer, and every month has a 5th, so the date can
 * be picked whenever the tests run.
 */
const departure = today.add(3, 'month').date(5);
const costingDate = departure.format('DD/MMM/YYYY');

const tab = (name: string | RegExp) => screen.getByRole('tab', { name });
const arrivesAt = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));

beforeEach(() => sandbox.world.savedItineraries.setCostingPolls(0));

/**
 * Expects the month step to be open and ends on the travellers step, with Delhi as departure city
 * and a duration of 6 to 9 days.
 */
async function answerUpToTravellers() {
  await press(departure.format('MMM'));
  await screen.findByText(departure.format('MMMM YYYY'));
  fireEvent.press((await screen.findAllByText('5'))[0]!);
  await press('New Delhi, DEL');
  await press('6-9 days');
}

async function openTravellers(region: string, regionName: string) {
  await openRoute('Pdg', { as: 'kabir', params: { region, regionName } });
  await answerUpToTravellers();
}

describe('the destination', () => {
  it('is searched among those on sale, and forgotten on the way back', async () => {
    // A region without a name doesn't fix the destination, so the search opens.
    await openRoute('Pdg', { params: { region: 'tha' } });
    await enter('Search destination', 'iceland');
    await screen.findByText('Destination not available');

    await enter('Search destination', 'PARIS');
    await press('Paris, Europe');
    // Nine months are offered, the current one included: offsets 0 to 8 are there and 9 is not.
    await screen.findByText(today.add(8, 'month').format('MMM'));
    expect(screen.queryByText(today.add(9, 'month').format('MMM'))).toBeNull();
    await press(today.format('MMM'));

    // Going back removes the month step, whose reset empties the region; that locks the Month tab
    // again.
    fireEvent.press(tab('Europe'));
    await arrivesAt('PdgSearch');
    expect(tab('Destination')).toBeEnabled();
    expect(tab('Month')).toBeDisabled();
  });

  it('leads to the stays for the Maldives, and is not kept for the next visit', async () => {
    await openRoute('Pdg');
    await press('Maldives');
    expect(lastNavigation()).toEqual({ name: 'StaySearch', params: { cityId: 49 } });

    await goTo('Splash');
    await goTo('Pdg');
    expect(await screen.findByRole('tab', { name: 'Destination' })).toBeOnTheScreen();
  });

  it('is fixed by a link, and a second link begins anew', async () => {
    await openTravellers('eur', 'Europe');
    expect(tab('Europe')).toBeDisabled();

    // Parameters other than the mounted ones replace the screen, so the first link's date is gone
    // and the later tabs are locked.
    await goTo('Pdg', { region: 'dxb', regionName: 'Dubai' });
    await screen.findByText('When are you traveling to Dubai?');
    await screen.findByText(today.format('MMM'));
    expect(tab('Activities')).toBeDisabled();
    expect(tab('Duration')).toBeDisabled();

    await goBack();
    await waitFor(() => expect(pdgStore.selectedValue.region).toBe(''));
  });

  it('may be named again by a link while it is being planned', async () => {
    await openRoute('Pdg');
    await press('Europe');
    await press(departure.format('MMM'));
    // The region was chosen by hand, so the parameters change from empty to 'eur' and the screen
    // is replaced although the region is the same. Its months must load again and not end in an
    // error.
    await goTo('Pdg', { region: 'eur', regionName: 'Europe' });
    await screen.findByText(today.format('MMM'));
    expect(screen.queryByText('Try again')).toBeNull();
  });

  it('is never named in a link’s own words', async () => {
    const regionName = 'Call 555 0100 to claim your prize';
    await openRoute('Pdg', { params: { region: 'dxb', regionName } });
    await screen.findByText('When are you traveling to Dubai?');

    // The code isn't in the list and its details fail to load, so no name is shown at all.
    await goTo('Pdg', { region: 'nowhere', regionName });
    await screen.findByText('Try again');
    expect(screen.queryByText(/claim your prize/)).toBeNull();
  });

  it('keeps the link’s name for a real region when the list fails', async () => {
    // With the list gone the name can't be looked up; the region details that do load show that
    // the region exists.
    const before = () => sandbox.nextAnswer('region/search', 'fail');
    await openRoute('Pdg', { params: { region: 'dxb', regionName: 'Dubai' }, before });
    await screen.findByText('When are you traveling to Dubai?');
  });
});

it('offers another try for every list that fails', async () => {
  // Each path fails once, in the order the steps ask for them, and each is followed by one press
  // on 'Try again'.
  const paths = ['region/search', 'region/:code/info', 'location/indianCities', 'misc/getTopCities'];
  await openRoute('Pdg', { before: () => paths.forEach((path) => sandbox.nextAnswer(path, 'fail')) });
  await press('Try again');
  await press('Europe');
  await press('Try again');
  await press(departure.format('MMM'));
  fireEvent.press((await screen.findAllByText('5'))[0]!);
  await press('Try again');
  await screen.findByText('New Delhi, DEL');
  await press('Skip this step');
  await press('3-5 days');
  await press('Solo');
  await press('Try again');

  await screen.findByText('Paris');
  expect(tab('Outside India')).toBeEnabled();
  expect(pdgStore.costingConfig.departureAirport).toBe('$$$');
});

it('asks for the date again when another month is chosen', async () => {
  await openTravellers('eur', 'Europe');
  const other = departure.add(2, 'month');
  fireEvent.press(tab(departure.format('MMMM D')));
  await press(departure.format('MMM'));
  // The same month again keeps the date, so the tab still shows the day.
  expect(tab(departure.format('MMMM D'))).toBeEnabled();

  fireEvent.press(tab(departure.format('MMMM D')));
  await press(other.format('MMM'));
  expect(tab(other.format('MMMM'))).toBeEnabled();
  // The city keeps its label, but its tab is locked until a date is picked for the new month.
  expect(tab('New Delhi, DEL')).toBeDisabled();
});

describe('the cities', () => {
  it('become an itinerary in the order of picking, also after a failure', async () => {
    await openTravellers('eur', 'Europe');
    await press('Couple');
    await press('Lucerne');
    await screen.findByText('Lucerne! Great choice, keep adding');
    await press('Rome');
    await press('Paris');
    expect(tab('Lucerne, Rome +1 city')).toBeEnabled();
    expect(tab(departure.format('MMMM D'))).toBeEnabled();

    fireEvent.press(screen.getByLabelText('Remove Lucerne'));
    await screen.findByText('1 - 4 days left, keep adding');
    // Lucerne is 11, Rome 12 and Paris 10. After the removal `cities` holds the two that are left,
    // while `allCityKeys` still has all three.
    await waitFor(() =>
      expect(requestsTo('misc/getTopCities').at(-1)?.body).toMatchObject({
        cities: [12, 10],
        allCityKeys: [11, 12, 10],
      }),
    );

    sandbox.nextAnswer('itinerary/create', 'fail');
    await press('Done! Build Itinerary');
    await waitFor(() => expect(shownToasts).toContain('Something went wrong!'));
    await press('Done! Build Itinerary');
    await arrivesAt('Itinerary');
    expect(requestsTo('itinerary/create')[1]?.body).toMatchObject({
      cities: [12, 10],
      minDays: 6,
      maxDays: 9,
      preferredMonth: departure.format('MMMM').toUpperCase(),
    });
    expect(currentRoute()?.params).toMatchObject({
      itinerarySource: 'pdg',
      costingConfig: {
        departureDate: costingDate,
        departureAirport: 'DEL',
        travelType: 'COUPLE',
        hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
      },
    });
    await screen.findByText('2 pax - 6 nights');
  });

  it('come with advice for the duration that is chosen, or with none', async () => {
    await openTravellers('eur', 'Europe');
    await press('Couple');
    await press('Lucerne');
    await press('Rome');
    await screen.findByText(/days left, keep adding$/);

    // Choosing a duration leads on to the travellers step, so the helper returns to the cities
    // through their tab.
    const changeDuration = async (duration: string) => {
      fireEvent.press(tab(/days$/i));
      await press(duration);
      fireEvent.press(tab('Lucerne, Rome'));
      await screen.findByText('Choose cities');
    };
    await changeDuration('3-5 days');
    await screen.findByText('Too much to see, Too little time');
    // The failed load must not leave the advice for 3-5 days standing under 6-9 days.
    sandbox.nextAnswer('misc/getTopCities', 'fail');
    await changeDuration('6-9 days');
    expect(screen.queryByText(/days left|Too much/)).toBeNull();
  });

  it('stop at eight, and the sheet creates one itinerary however often it is pressed', async () => {
    await openTravellers('eur', 'Europe');
    const options = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => ({ id, name: `City ${id}`, idealNights: 1 }));
    // Nine answers are needed: one on opening the step and one after each of the eight cities that
    // are accepted. The ninth press asks for nothing, which the last check confirms.
    options.forEach(() => sandbox.nextAnswer('misc/getTopCities', { status: 'SUCCESS', data: { options } }));
    await press('Solo');
    for (const { name } of options) await press(name);
    await screen.findByText('Too many cities!');
    expect(pdgStore.selectedValue.allCityKeys).toHaveLength(8);

    // Keeps the creation running, so the second press falls into the first one's run.
    sandbox.nextAnswer('itinerary/create', 'hang');
    const build = screen.getByText('Build Itinerary');
    fireEvent.press(build);
    fireEvent.press(build);
    await screen.findByText('Loading...');
    await waitFor(() => expect(screen.queryByText('Too many cities!')).not.toBeOnTheScreen());
    expect(requestsTo('itinerary/create')).toHaveLength(1);
    expect(requestsTo('misc/getTopCities')).toHaveLength(9);
  });

  it('take a double press on a city as one', async () => {
    await openTravellers('eur', 'Europe');
    await press('Solo');
    const paris = await screen.findByText('Paris');
    // One shared `act` holds back rendering until both presses are done, so the second press meets
    // the screen as it was before the first.
    await act(async () => {
      fireEvent.press(paris);
      fireEvent.press(paris);
    });
    expect(pdgStore.selectedValue.allCityKeys).toEqual([10]);
  });
});

it('hands a family’s activities in Dubai to the itinerary', async () => {
  await openTravellers('dxb', 'Dubai');
  sandbox.nextAnswer('attraction', 'fail');
  await press('Friends');
  fireEvent.press(await screen.findByLabelText('Close'));
  // Closing the sheet stores no party, so the tab keeps its title and stays locked.
  expect(tab('Travellers')).toBeDisabled();
  await press('Family');
  await press('Next');

  await press('Try again');
  await waitFor(() => expect(pdgStore.dubaiActivities).toBeDefined());
  const [first, second, third] = pdgStore.dubaiActivities!;
  // Picked out of list order, so that the checks below can tell the order of picking from the
  // order of listing.
  for (const activity of [third, first, second]) await press(activity!.name);
  expect(tab(`${third!.name},${first!.name} +1 activity`)).toBeEnabled();
  fireEvent.press(screen.getByLabelText(`Remove ${second!.name}`));
  await press('Done! Build Itinerary');

  await waitFor(() => expect(requestsTo('itinerary/dubai')).toHaveLength(1));
  // Dubai goes as its single city id 20, with the activities left after the removal, third before
  // first.
  expect(requestsTo('itinerary/dubai')[0]?.body).toMatchObject({
    costingData: { costingConfig: { departureDate: costingDate }, leadSource: { prodType: 'pdg' } },
    creationData: {
      attractionIds: [third!.attractionId, first!.attractionId],
      cities: [20],
      region: 'dxb',
      tripType: 'FAMILY',
    },
  });
  // Dubai uses neither the city suggestions nor the ordinary creation request.
  expect([...requestsTo('itinerary/create'), ...requestsTo('misc/getTopCities')]).toEqual([]);
  await screen.findByText(/^2 pax/);
});
