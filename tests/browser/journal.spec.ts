/*
 * Exercises the travel journal's editor from photos and formatted text to publishing, and its
 * handling of stored markup, restarts and lost connections. The text is edited inside an iframe,
 * while the heading, the format controls and the photos belong to the page around it. Many checks
 * compare the sandbox's own story object, fetched before or after the edits, with the exact HTML
 * expected. Typing into the body has to wait until the heading has taken its focus.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { expect, test, type App } from './journey';
import { button } from './steps';

const bodyOf = (page: Page) => page.frameLocator('iframe[title=Story]').getByRole('textbox');

/** A second after the editor has opened, its heading takes the focus. */
async function tapBody(app: App, place = bodyOf(app.page)) {
  // Tapping earlier would let the heading take the focus back, and the typed text would land
  // there.
  await expect(app.page.getByPlaceholder('Give your post a heading...')).toBeFocused();
  await app.press(place);
}

const storedDrafts = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        // Reads the drafts straight from the browser's IndexedDB, since nothing on the screen
        // tells when they have been written.
        const opening = indexedDB.open('keyval-store');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('keyval').objectStore('keyval').get('_storyDrafts');
          // Response turns the stored Blob into text; with no draft yet it gives an empty string,
          // so a poll simply goes on.
          reading.onsuccess = () => resolve(new Response(reading.result as Blob | undefined).text());
        };
      }),
  );

async function addPhotos(app: App, ...colors: string[]) {
  // Each colour becomes a plain 1080 by 1080 JPEG named after it, "teal.jpg" for instance.
  const files = colors.map(async (background) => ({
    name: `${background}.jpg`,
    mimeType: 'image/jpeg',
    buffer: await sharp({ create: { width: 1080, height: 1080, channels: 3, background } })
      .jpeg()
      .toBuffer(),
  }));
  // Starts listening before the press, as the chooser may open before the press has returned.
  const choosing = app.page.waitForEvent('filechooser');
  await app.press(button(app.page, 'Add photos'));
  await (await choosing).setFiles(await Promise.all(files));
}

test('a traveller frames two photos, writes a formatted story, publishes and shares the journal', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { meera } = sandbox.world.people;
  await app.openAs(meera);
  await app.press('Your travel journal');
  await app.press('Add new story');
  await app.press('Day 1');
  await app.press('Add a new story');

  await addPhotos(app, 'teal', 'orange');
  await app.press(button(page, 'Crop image 1'));
  await app.press('Zoom in');
  await app.press(button(page, 'Crop'));
  await expect(page.getByText('Edit Photo')).toBeHidden();
  await app.press(button(page, 'Show image 2 whole'));
  await app.press('Next');

  await app.enter('Give your post a heading...', 'Breakfast');
  // Waits for the control to change, so that the next typed characters get the new format.
  const format = async (name: string, isOn: boolean) => {
    const control = page.getByRole('checkbox', { name, exact: true });
    await app.press(control);
    await expect(control).toBeChecked({ checked: isOn });
  };
  await tapBody(app);
  await format('Heading', true);
  await page.keyboard.type('Rue Cler\nIt was ');
  await format('Bold', true);
  await page.keyboard.type('warm');
  await format('Bold', false);
  // Bold is switched off first, which leaves the exclamation mark outside the <b>; the line break
  // then starts the paragraph that becomes the list.
  await page.keyboard.type('!\n');
  await format('Bulleted list', true);
  await page.keyboard.type('Croissants\nCoffee & milk');
  await app.press('Done');
  await app.sees('Add new story');

  const story = sandbox.world.journals.find(meera, 'meera-europe')?.stories.at(-1);
  // An editor may store a typed space as a non-breaking one, so both kinds are made equal before
  // comparing.
  expect(story?.richText.replaceAll('\u00a0', ' ')).toBe(
    '<h2>Rue Cler</h2><p>It was <b>warm</b>!</p><ul><li>Croissants</li><li>Coffee &amp; milk</li></ul>',
  );
  await app.press('Publish');
  await app.sees('See My Journal');
  const confirmed = sandbox.requests.filter(
    ({ path, method }) => path === 'mobile/journal/image' && method === 'PUT',
  );
  // The crop is centred in the 1080 pixel square: 108 + 864 leaves 108 on the right, and 271 + 537
  // leaves 272 below. The second photo is shown whole and has to be marked as contained.
  expect(confirmed.map(({ body }) => body)).toMatchObject([
    { image: { contained: false, dimensions: { x: 108, y: 271, width: 864, height: 537 } } },
    { image: { contained: true } },
  ]);

  await app.press('Journal Home');
  await app.press(button(page, 'Share'));
  await app.sees(/journals\/journal/);
});

test.describe('a stored story with scripts', () => {
  // Chromium reports a forbidden handler as soon as it has parsed one.
  test.use({ mayLogErrors: true });

  test('runs none of them, and is saved as it was when only its heading changes', async ({
    app,
    sandbox,
  }) => {
    const { page } = app;
    const { meera } = sandbox.world.people;
    const story = sandbox.world.journals.find(meera, 'meera-europe')?.stories.find(({ title }) => title);
    const attack = "document.body.append('hacked')";
    // Mixes what is easily altered on the way to the editor and back: quotes, a backslash, the
    // line separator U+2028, a link and script code.
    const richText = `<p>It's "a\\b"\u2028 <a href="https://a.example">here</a></p><img src=x onerror="${attack}"><script>${attack}</script>`;
    // Changes the sandbox's story before the app opens, so the app loads this text as if it had
    // been stored earlier.
    Object.assign(story ?? {}, { title: 'Odd one', richText });

    await app.openAs(meera);
    await app.press('Your travel journal');
    await app.press('Odd one');
    // toHaveText folds white space, so U+2028 and the space after it count as one space.
    await expect(page.frameLocator('iframe[title=Story]').locator('#editor')).toHaveText('It\'s "a\\b" here');
    await expect(page.frameLocator('iframe[title=Story]').locator('[onerror], #editor script')).toHaveCount(
      0,
    );
    await expect(page.frameLocator('iframe[title=Story]').getByText('hacked')).toHaveCount(0);
    await app.enter('Give your post a heading...', 'Renamed');
    await app.press('Done');
    await app.sees('Add new story');
    // The stored text must equal the original to the character, although the editor showed it
    // without the scripts.
    expect(story).toMatchObject({ title: 'Renamed', richText });
  });
});

test('an edited story keeps its link and its picture', async ({ app, sandbox }) => {
  const { page } = app;
  const { meera } = sandbox.world.people;
  const story = sandbox.world.journals.find(meera, 'meera-europe')?.stories.find(({ title }) => title);
  const pixel = await sharp({ create: { width: 8, height: 8, channels: 3, background: 'teal' } })
    .png()
    .toBuffer();
  const kept = `<p><a href="https://a.example/?b&amp;c">Menu</a></p><p><img src="data:image/png;base64,${pixel.toString('base64')}" alt="Soup"></p>`;
  Object.assign(story ?? {}, { title: 'Lunch', richText: `${kept}<p><a href="javascript:a()">Hot</a></p>` });

  await app.openAs(meera);
  await app.press('Your travel journal');
  await app.press('Lunch');
  // naturalWidth stays 0 until a picture has been decoded, so 8 proves that the embedded image
  // really loaded.
  await expect(bodyOf(page).getByAltText('Soup')).toHaveJSProperty('naturalWidth', 8);
  await tapBody(app, bodyOf(page).getByText('Menu'));
  await page.keyboard.press('Control+End');
  await page.keyboard.type('!');
  // Bold is switched on with nothing typed after it, and must leave no empty tag in the saved
  // story.
  await app.press(page.getByRole('checkbox', { name: 'Bold', exact: true }));
  await expect(page.getByRole('checkbox', { name: 'Bold', exact: true })).toBeChecked();
  await app.press('Done');
  await app.sees('Add new story');
  // The ordinary link and the picture come back unchanged, while the "javascript:" link is reduced
  // to its text, followed by the typed mark.
  expect(story?.richText).toBe(`${kept}<p>Hot!</p>`);
});

test('unsaved text and photos that were on their way when the app was closed are there after the next start', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { meera } = sandbox.world.people;
  await app.openAs(meera);
  await app.press('Your travel journal');
  await app.press('The tower said good evening');
  await app.press(button(page, 'Image 1'));
  await addPhotos(app, 'teal', 'orange');
  // Has to be set before the photos are submitted, so that an upload is still under way when the
  // page reloads.
  sandbox.nextAnswer('mobile/journal/image/signedurl', 'hang');
  await app.press('Next');
  await app.press('Done');
  await app.sees('2 of 4 images uploaded...');
  await app.press('She is smaller than you think');
  await expect(bodyOf(page)).toContainText('room 4');
  await tapBody(app);
  await page.keyboard.press('Control+End');
  await page.keyboard.type('2');
  // Reloading before the draft is stored would lose the typed "2", so this waits until "room 4"
  // has become "room 42" in the database.
  await expect.poll(() => storedDrafts(page)).toContain('room 42');

  await page.reload();
  await app.press('Your travel journal');
  // Entries without bytes are left out, so only photos whose content has arrived are counted.
  const arrived = () =>
    sandbox.world.uploads.of(meera, 'journal').filter(({ bytes }) => bytes.byteLength > 0);
  await expect.poll(() => arrived().length).toBe(2);
  await app.press('She is smaller than you think');
  await expect(bodyOf(page)).toContainText('room 42');
  await app.press('Done');
  await app.sees('Add new story');
  await app.press('The tower said good evening');
  await expect(button(page, 'Image 4')).toBeVisible();
});

test.describe('without a network', () => {
  test.use({ mayLogErrors: true });

  test('the text stays in the editor, and the photo waits for the connection', async ({ app, sandbox }) => {
    const { page } = app;
    const { stories = [] } = sandbox.world.journals.find(sandbox.world.people.meera, 'meera-europe') ?? {};
    // The object is held from the start and read again at the end, when saving should have changed
    // it.
    const story = stories.find(({ title }) => title === 'The tower said good evening');
    await app.openAs(sandbox.world.people.meera);
    await app.press('Your travel journal');
    await app.press('The tower said good evening');
    await expect(bodyOf(page)).toContainText('the whole boat sings');
    await tapBody(app);
    await page.keyboard.press('Control+End');
    await page.keyboard.type(' Twice.');
    await app.press(button(page, 'Hide keyboard'));

    await page.context().setOffline(true);
    await app.press(button(page, 'Image 1'));
    await addPhotos(app, 'teal');
    await app.press('Next');
    await app.press('Done');
    await app.sees('We’re unable to publish your post right now.');
    await app.press(button(page, 'OK'));
    // The connection returns only after the message has closed, so the next "Done" is a new
    // attempt.
    await expect(page.getByText('Oops!')).toBeHidden();

    await page.context().setOffline(false);
    await app.press('Done');
    await app.sees('Add new story');
    // `\s` also accepts a non-breaking space before "Twice".
    expect(story?.richText).toMatch(/<b>not<\/b>.*sings\.\sTwice\./);
    // The story had two photos and gains one. The upload may finish well after the text is saved,
    // hence the longer timeout.
    await expect.poll(() => story?.images.length, { timeout: 20_000 }).toBe(3);
  });
});
