/*
 * Plays through the visa screens against a sandbox back end, as one traveller with different
 * trips. A test opens a route, presses what is shown, and checks the texts, the requests sent or
 * the route reached. `sandbox.nextAnswer` sets the answer to one coming request, so it has to be
 * called right before the step that sends it. For a request sent while the route opens, that place
 * is the `before` callback.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { visasOf } from '#sandbox/world/visas/composeVisas';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, lastNavigation, openRoute, openRouteNames } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

const ALPS = { as: 'meera', trip: 'meera-alps' } as const;

/**
 * Polls, because a toast follows only after the request has failed. Searching the toasts as JSON
 * finds the text in whichever field holds it, but a text with double quotes would be escaped and
 * not match.
 */
const expectToast = (text: string) => waitFor(() => expect(JSON.stringify(shownToasts)).toContain(text));

/**
 * Goes in through the list of visas and picks one by its summary line. Callers then wait for a
 * text of the visa itself.
 */
async function openVisa(summary: string, before?: () => void) {
  await openRoute('VisaSelector', { ...ALPS, before });
  await press(summary);
}

const AT_EMBASSY = 'Your passport is at the embassy';

test('the process starts once, after a failure too, and the welcome makes way for the visa', async () => {
  await openRoute('Visa', { as: 'meera', trip: 'meera-bangkok' });
  sandbox.nextAnswer('mobile/visa/initialize', 'fail');
  await press("Let's get started");
  await expectToast('Unable to fetch visa details');

  // Nothing is awaited between the two presses, so the second comes while the request of the first
  // is still under way.
  fireEvent.press(screen.getByText("Let's get started"));
  fireEvent.press(screen.getByText("Let's get started"));
  await screen.findByText('Thailand - Visa on arrival');
  // One request that failed and one for the double press. A third would mean that the second press
  // got through.
  expect(requestsTo('mobile/visa/initialize')).toHaveLength(2);
  // The welcome is gone from the stack, so going back from the visa doesn't lead to it.
  expect(openRouteNames()).toEqual(['Splash', 'VisaStatus']);
  expect(screen.queryByText('days')).toBeNull();
});

test('a trip without a visa leads to the help desk, once its home could be loaded', async () => {
  const before = async () => {
    // Selecting the trip loads the visa home, too.
    await waitFor(() => expect(rootStore.visaStore.homeScreenDetails.title).toBe('Meera'));
    // Empties the store again so that the screen has to load the home itself. The order matters:
    // if the failure were set before the trip's own load is done, that load would use it up and
    // the screen would never show it.
    rootStore.visaStore.reset();
    sandbox.nextAnswer('mobile/visa/screen/info/home', 'fail');
  };
  await openRoute('Visa', { as: 'meera', trip: 'meera-goa', before });
  await press('Try again');
  await press('Visit Help Desk');
  expect(lastNavigation().name).toBe('SupportCenter');
  expect(requestsTo('mobile/visa/initialize')).toEqual([]);
});

test('a visa that waits for its window counts the days, and has its help behind the visa type', async () => {
  await openVisa('Your application window opens soon');
  await screen.findByText('Your visa application window opens on');
  // The date has to look like "Jan 31, 2027".
  expect(screen.getByText(/^[A-Z][a-z]{2} \d\d, \d{4}$/)).toBeOnTheScreen();
  expect(screen.queryByText('Help')).toBeNull();
  await press('Read More');
  await screen.findByText('Do children need a visa of their own?');
});

test('a rejection is reported once, brings the bar to call, and shows in the list of visas', async () => {
  await openVisa(AT_EMBASSY);
  const rejected = await screen.findByText('Rejected');
  expect(screen.getByLabelText('Message us')).toBeOnTheScreen();
  // Two presses on the same button in a row, of which only one may reach the back end.
  fireEvent.press(rejected);
  fireEvent.press(rejected);
  await screen.findByText('Call us');
  expect(requestsTo('mobile/visa/decisions').map(({ body }) => body)).toEqual([
    { visaStatus: 'REJECTED', visaId: expect.any(String), itineraryId: 'meera-alps' },
  ]);
  expect(screen.queryByLabelText('Message us')).toBeNull();

  // The list has to show the new state of the visa as well.
  await goBack();
  await screen.findByText('Let us talk about what to do next');
});

test('a decision that cannot be reported says so, and can be reported again', async () => {
  await openVisa(AT_EMBASSY);
  sandbox.nextAnswer('mobile/visa/decisions', 'fail');
  await press('Rejected');
  await expectToast('Unable to communicate with the server');
  // Works only if the button is enabled again once the report has failed.
  await press('Rejected');
  await screen.findByText('Call us');
});

// Each text appears only after the visa has loaded, which proves that the retry went through.
test.each([
  ['VisaHelp', 'Do children need a visa of their own?'],
  ['VisaDocsChecklist', 'Two photos'],
] as const)('%s loads a visa that is not known yet, after a failure too', async (route, text) => {
  const { trips, people } = sandbox.world;
  const trip = trips.one(people.meera, ALPS.trip);
  const { visaId } = visasOf(trip, trips.detailsOf(trip))[0]!;
  const before = () => sandbox.nextAnswer(`mobile/visa/${visaId}`, 'fail');
  // Opens the route with nothing but the id, without passing through the list of visas, so the
  // screen has to load the visa itself.
  await openRoute(route, { as: 'meera', params: { visaId }, before });
  await press('Try again');
  await screen.findByText(text);
});

test('when the visa moves on, the old stage folds and the new one opens', async () => {
  // Both stages are in progress in either answer and differ only in `active`, so nothing else can
  // be the reason for a card to fold or open.
  const answerWith = (active: string) =>
    sandbox.nextAnswer('mobile/visa/moving', {
      status: 'SUCCESS',
      data: {
        visaStageDetails: ['Papers', 'Embassy'].map((title) => ({
          stage: 'IN_PROGRESS',
          title,
          active: title === active,
          substages: [{ title: '', body: `About ${title}` }],
        })),
      },
    });
  await openRoute('VisaStatus', {
    ...ALPS,
    params: { visaId: 'moving' },
    before: () => answerWith('Papers'),
  });
  await screen.findByText('About Papers');
  answerWith('Embassy');
  // `act` lets the new state reach the screen before the two checks below, which look once and
  // don't wait.
  await act(() => rootStore.visaStore.loadVisaDetails('moving'));
  expect(screen.queryByText('About Papers')).toBeNull();
  screen.getByText('About Embassy');
});

test('a stage that has not started neither opens nor closes, and a malformed one is left out', async () => {
  const substages = (body: string) => [{ title: '', body }];
  // Covers a locked stage that starts open, a locked one that starts shut, a finished one that can
  // be opened, one with a number for a color, and a null.
  const visaStageDetails = [
    {
      stage: 'NOT_STARTED',
      active: true,
      title: 'Open',
      substages: substages('Shown'),
      footer: { text: 'Foot' },
    },
    { stage: 'NOT_STARTED', title: 'Shut', substages: substages('Hidden') },
    { stage: 'DONE', title: 'Done', substages: substages('Unfolded') },
    { stage: 'DONE', title: 'Odd', active: true, color: 7, footer: { text: 'Broken' } },
    null,
  ];
  // React reports errors caught while rendering through `console.error`, which would flood the
  // output of a test that causes them on purpose.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const before = () =>
    sandbox.nextAnswer('mobile/visa/odd', { status: 'SUCCESS', data: { visaStageDetails } });
  await openRoute('VisaStatus', { ...ALPS, params: { visaId: 'odd' }, before });
  // One press each: Open has to stay open, Shut to stay shut, and Done to open.
  for (const title of ['Open', 'Shut', 'Done']) await press(title);
  // Filtering the texts by what is on screen checks presence and absence in one go. Foot is
  // missing although its card is open, because a stage that has not started shows no footer.
  expect(['Shown', 'Foot', 'Hidden', 'Unfolded', 'Odd'].filter((text) => screen.queryByText(text))).toEqual([
    'Shown',
    'Unfolded',
  ]);
  jest.restoreAllMocks();
});

test('the stored visa stays when the latest cannot be loaded', async () => {
  await openVisa(AT_EMBASSY);
  await screen.findByText('Expedite');
  // The first load has to be finished before the failure below is set, or it could take that
  // answer itself.
  await waitFor(() => expect(rootStore.visaStore.isVisaDetailsLoading).toBe(false));
  // Read while the visa is still the current route; after going back, the id is no longer in its
  // params.
  const { visaId } = currentRoute().params as { visaId: string };
  await goBack();

  sandbox.nextAnswer(`mobile/visa/${visaId}`, 'fail');
  await press(AT_EMBASSY);
  await expectToast('Unable to fetch latest visa details');
  expect(screen.getByText('Expedite')).toBeOnTheScreen();
});

test('documents follow the chosen employment, and are ticked only when the back end agrees', async () => {
  await openVisa(AT_EMBASSY);
  await press('Document Checklist');
  await screen.findByRole('checkbox', { name: 'Passport', checked: true });

  await press('Salaried');
  await press('Self employed');
  sandbox.nextAnswer('mobile/visa/checklist', 'fail');
  await press('Cover letter');
  await expectToast('Unable to communicate with the server');
  // The failed request must leave the box unticked.
  expect(screen.getByRole('checkbox', { name: 'Cover letter' })).not.toBeChecked();

  await press('Cover letter');
  await screen.findByRole('checkbox', { name: 'Cover letter', checked: true });
  // Takes the last POST because the failed one is recorded as well. The match allows further
  // fields in the body but wants exactly these entries in `selected`.
  expect(requestsTo('mobile/visa/checklist').findLast(({ method }) => method === 'POST')?.body).toMatchObject(
    {
      mstatus: 'MARRIED',
      empType: 'SELF_EMPLOYED',
      selected: ['cover-letter'],
    },
  );

  await press('Must-knows about your papers');
  await screen.findByText('No staples, no plastic covers');
  await press('Close');
  // Closing the must-knows must not close the checklist under them.
  expect(currentRoute().name).toBe('VisaDocsChecklist');

  await goBack();
  await press('Document Checklist');
  // The tick has to outlast leaving the checklist and opening it again.
  await screen.findByRole('checkbox', { name: 'Cover letter', checked: true });
});

test('the checklist is e-mailed for the choices made, which outlast a failure', async () => {
  await openRoute('VisaChecklist', { ...ALPS, withOverlays: true });
  await press('Self employed');
  await press('Family');
  sandbox.nextAnswer('mobile/sendVisaDocs', 'fail');
  await press('Email Checklist');
  await screen.findByText('Unable to Send Email!');
  await press('Okay!');

  // Neither choice is made again, so the query below shows that both survived the failure.
  await press('Email Checklist');
  await screen.findByText('Email Sent!');
  expect(requestsTo('mobile/sendVisaDocs').at(-1)?.query).toEqual({
    itineraryId: 'meera-alps',
    countryId: String(rootStore.itineraries.countries[0]?.countryId),
    occupationType: 'SELF_EMPLOYED',
    martialStatus: 'FAMILY',
  });
  expect(currentRoute().name).toBe('Splash');
});
