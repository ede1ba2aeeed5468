/*
 * Covers what a traveller can tell or ask: tickets, a word about the day, a chat with the bot and
 * a video. The tests act through the screen as the same person, and turn to the sandbox for what
 * the screen can't give: an answer that fails, a certain hour, or proof that an upload arrived.
 */
import { expect, test } from './journey';
import { button, scrollTo, sendMessage } from './steps';

/** Then a traveller in Europe is asked about the day. */
const EVENING_MS = 19 * 60 * 60 * 1000;

// Granted before the app opens, so that asking for notifications raises no prompt.
test.beforeEach(({ context }) => context.grantPermissions(['notifications']));

test.describe('over a bad connection', () => {
  test.use({ mayLogErrors: true });

  test('a traveller raises a ticket in each system, and finds both again', async ({ app, sandbox }) => {
    const { page } = app;
    await app.openAs(sandbox.world.people.meera);
    await app.sees('Coming up');
    await scrollTo(app, 'Help desk');
    await app.press('Help desk');

    await app.press('Voucher Related');
    await app.sees('Must I print them?');
    await app.press('Message Us');
    await app.sees(/issue related to Voucher Related/);
    // Set right before sending, so that no earlier request to this path takes the failure. The
    // second attempt then gets a usual answer.
    sandbox.nextAnswer('mobile/pelmar/ticketing', 'fail');
    // An ampersand that isn't escaped would cut a text short in a form or an address. The list of
    // conversations must show this one whole.
    await sendMessage(app, 'Room 5 & 6?');
    await app.sees('Unable to send message!');
    await app.press('Okay!');
    await expect(page.getByText('Unable to send message!')).toBeHidden();
    // The failed message has to stay in its field, since the next press sends it without typing it
    // again.
    await expect(page.getByPlaceholder('Type your message')).toHaveValue('Room 5 & 6?');
    await app.press(button(page, 'Send'));
    await app.sees(/Noted on your request/);
    await page.goBack();
    await app.sees('Must I print them?');
    await page.goBack();
    await app.sees('Voucher: Room 5 & 6?');

    // From here the same button leads to a form that also wants a title, unlike the conversation
    // before.
    await app.press('Message Us');
    await app.enter('Enter message title here...', 'My hat');
    await app.enter('Type your message here...', 'I left it on the train.');
    await app.press(/^Send$/);
    await app.sees('Ticket Created!');
    await app.press('Okay!');
    await expect(page.getByText('Ticket Created!')).toBeHidden();
    await app.press('Your Conversations');
    await app.press('My hat');
    await app.sees('This query is open now');
    await app.sees('I left it on the train.');
  });
});

test('the footer of the feed takes a word about the day, and then asks no more', async ({ app, sandbox }) => {
  const { clock } = sandbox.world;
  // Adds 19 × 3,600,000 = 68,400,000 ms to the start that the clock gives for the day. It comes
  // before the app opens, so that the feed is first asked for in the evening.
  clock.set(clock.day() + EVENING_MS);
  await app.openAs(sandbox.world.people.meera);
  await app.press('Yay!');
  await app.sees('What did you like most?');
  // The feed stays in sight behind the panel.
  await app.sees('Coming up');
  await app.press('The day as a whole');
  await app.enter('Tell us more...', 'Sun all day');
  await app.press('Done');
  await app.press('SUBMIT');
  await app.sees('Thanks for your feedback!');
  // The question must be gone from the document, not just out of sight.
  await expect(app.page.getByText(/^How was your day/)).toHaveCount(0);
});

test('the bot answers a chip, and its package opens', async ({ app, sandbox }) => {
  await app.openAs(sandbox.world.people.meera);
  // The next line loads the page anew, so the first screen is awaited before it is left.
  await app.sees('Coming up');
  await app.page.goto('/?screen=PreTripChat');
  await app.press('Chat with me');
  await app.press('Packages');
  await app.press('Bangkok and Krabi');
  await app.sees('Day wise plan');
});

test('a video is recorded and sent as a testimonial', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Coming up');
  await page.goto('/?screen=TestimonialTermsAndCondition');
  await app.press('Upload video');
  await app.press('Camera');
  await app.press(page.getByRole('button', { name: 'Start recording' }));
  // Lets a second of recording pass, so that there is something to send.
  await app.sees(/0:01/);
  await app.press(page.getByRole('button', { name: 'Stop recording' }));
  await expect(page.getByText('Add video from')).toBeHidden();
  await app.press(/^Upload$/);
  await app.sees('Uploading video');
  // The text above only says that the upload has begun, so the sandbox's requests are polled for
  // its success. Until the request is listed the status is undefined, and the poll goes on.
  await expect
    .poll(
      () => sandbox.requests.find(({ path }) => path === 'mobile/meera-europe/testimonial-videos')?.status,
    )
    .toBe(200);
});
