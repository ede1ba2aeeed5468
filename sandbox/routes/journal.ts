/*
 * Serves the trip journal, from its beginning in the app to the page that friends read. A journal
 * is begun for an itinerary, then gets stories, which are filled with texts and photos by later
 * requests. A photo takes several steps: one route announces the upload and returns an address,
 * the bytes arrive there, and another route attaches the photo to its story. Handlers edit the
 * objects that `world.journals` returns, so these must be the stored ones and not copies.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import type { CropRect } from '#/platform/photos/Photo';
import type { JournalImage } from '#/stores/records/Journal';
import { htmlPage, sendHtml } from '#sandbox/frame/htmlPage';
import { toJson } from '#sandbox/frame/origin';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import { fileAddress } from '#sandbox/world/files';
import { applyCrop } from '#sandbox/world/journal/applyCrop';
import { composeJournal } from '#sandbox/world/journal/composeJournal';
import type { Journal } from '#sandbox/world/journal/Journal';
import { isWritten } from '#sandbox/world/journal/Journal';
import type { Person } from '#sandbox/world/people';
import { picture } from '#sandbox/world/picture';

/**
 * `type` decides what `id` means: a journal's id for `JOURNAL`, a story's id for `STORY`.
 */
interface Texts {
  id: string;
  type: 'JOURNAL' | 'STORY';
  data: { key: string; value: string }[];
}

/**
 * `id` is the story's, while the photo is identified by `image.imageId`.
 */
interface StoryPicture {
  id: string;
  image: Omit<JournalImage, 'imageUrl'> & { dimensions?: CropRect };
}

/**
 * Uploads are announced and looked up under this same label; if the two differed, an arrived photo
 * would not be found.
 */
const STORY_PHOTOS = 'journal';

/**
 * The path is relative to this directory, so moving the file would break the font routes.
 */
const FONTS = path.join(__dirname, '../../node_modules/@expo-google-fonts/source-sans-pro');
const fontFiles = { 400: 'SourceSansPro_400Regular.ttf', 600: 'SourceSansPro_600SemiBold.ttf' };

/**
 * The ampersand must be replaced first, or the `&lt;` made from `<` would turn into `&amp;lt;`.
 * Line breaks come last, so that the `<br>` tags are not escaped themselves.
 */
const asHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>');

const invitation = {
  title: 'Your trip deserves a story',
  desc: 'A photo, three lines, done. Your friends at home will be glad.',
  coverImage: { imageUrl: picture('travellers', 'friends') },
  shareImage: { imageUrl: picture('mountains', 'journal') },
};

/**
 * The journal holds only its own content, so the trip's details, the author's name and the current
 * day are gathered anew for each answer.
 */
const compose = ({ trips, clock }: World, user: Person, journal: Journal) =>
  composeJournal(journal, trips.detailsOf(trips.one(user, journal.itineraryId)), user.name, clock.day());

export function journalRoutes({ api, web }: RouteTable) {
  api.get('mobile/journal/screen/info/home', ({ user, world, query }) => {
    world.trips.one(user, query.itineraryId);
    return success({ initialized: !!world.journals.find(user, query.itineraryId), conf: invitation });
  });

  api.get('mobile/journal', ({ user, world, query }) => {
    const journal = world.journals.find(user, query.itineraryId);
    return journal
      ? success(compose(world, user, journal))
      : { status: 'ERROR', message: 'This journal is not begun' };
  });

  // Asking twice does no harm: a journal that exists is returned, and only a missing one is begun.
  api.post('mobile/journal/initialize', ({ user, world, query: { itineraryId = '' } }) =>
    success(
      compose(world, user, world.journals.find(user, itineraryId) ?? world.journals.begin(user, itineraryId)),
    ),
  );

  api.post('mobile/journal/update', ({ user, world: { journals } }, { id, type, data }: Texts) => {
    // Turns the list of pairs into an object; if a key is repeated, its last value counts.
    const texts = Object.fromEntries(data.map(({ key, value }) => [key, value]));
    if (type === 'JOURNAL') {
      // A key that is left out is stored as an empty text, so a request must send both texts to
      // keep both.
      const { title = '', desc = '' } = texts;
      Object.assign(journals.one(user, id), { title, desc });
    } else {
      const { title = '', richText = '' } = texts;
      Object.assign(journals.story(user, id).story, { title, richText });
    }
    return success();
  });

  api.post(
    'mobile/journal/story',
    ({ user, world }, { journalId, pageId }: { journalId: string; pageId: string }) => {
      const storyId = world.ids.next('story');
      const { stories } = world.journals.one(user, journalId);
      // `pageId` ties the story to a day, which later decides its place on the shared page.
      stories.push({ storyId, pageId, title: '', richText: '', images: [] });
      return success({ storyId });
    },
  );

  api.delete('mobile/journal/story/:storyId', ({ user, world, params: { storyId } }) => {
    const { journal, story } = world.journals.story(user, storyId);
    // The story is compared by identity, which works because `story` is the very object held in
    // the journal's list.
    journal.stories = journal.stories.filter((one) => one !== story);
    return success();
  });

  api.post(
    'mobile/journal/image/signedurl',
    ({ user, world }, { id, imageName }: { id: string; imageName: string }) => {
      world.journals.story(user, id);
      // The upload is registered before any bytes exist. Its id becomes the `imageId` that the app
      // sends back to attach the photo.
      const upload = world.uploads.expect(user, STORY_PHOTOS, imageName);
      return success({ imageId: upload.id, signedUrl: fileAddress(upload.key) });
    },
  );

  api.put('mobile/journal/image', async ({ user, world }, { id, image }: StoryPicture) => {
    const { story } = world.journals.story(user, id);
    // The app asks again when the answer was lost.
    if (story.images.some(({ imageId }) => imageId === image.imageId)) return success();
    const upload = world.uploads.of(user, STORY_PHOTOS).find((one) => one.id === image.imageId);
    // This covers both an upload that was never announced and one whose bytes are still empty.
    if (!upload?.bytes.byteLength) return { status: 'ERROR', message: 'The photo has not arrived.' };
    const { imageId, contained, dimensions } = image;
    // Cropping overwrites the stored bytes, so the check for a repeated request has to come before
    // it: a second pass would cut the same rectangle out of a picture already cropped. A
    // `contained` photo stays whole.
    if (dimensions && !contained) upload.bytes = await applyCrop(upload.bytes, dimensions);
    story.images.push({ imageId, contained, imageUrl: fileAddress(upload.key) });
    return success();
  });

  api.delete('mobile/journal/image', ({ user, world }, { id, image }: StoryPicture) => {
    const { story } = world.journals.story(user, id);
    // Removes the photo from the story only; the upload itself is not touched here.
    story.images = story.images.filter(({ imageId }) => imageId !== image.imageId);
    return success();
  });

  api.post('mobile/journal/publish', ({ user, world, query }) => {
    // `??=` keeps the time of the first publication when a journal is published again.
    world.journals.one(user, query.journalId).publishedAt ??= world.clock.now();
    return success();
  });

  // The page that friends see when a journal is shared. The address of a single story ends in the story's id.
  web.get('journals/:journalId', ({ world, origin, params: { journalId } }) => {
    const journal = world.journals.published(journalId);
    if (!journal) return new Response('There is no such journal', { status: 404 });
    const written = journal.stories.filter(isWritten);
    // Stories follow the order of `pageIds`, and within a day the order in which they were added.
    // One whose `pageId` is not in that list does not appear.
    const byDay = journal.pageIds.flatMap((day) => written.filter(({ pageId }) => pageId === day));
    const stories = byDay.map(({ storyId, title, richText, images }) => {
      const pictures = images.map(({ imageUrl }) => `<img src=${toJson(imageUrl, origin)} width="100%">`);
      const body = /<\/\w+>/.test(richText) ? richText : asHtml(richText);
      return `<b id="${storyId}">${asHtml(title)}</b>${pictures.join('')}${body}`;
    });
    return sendHtml(htmlPage(asHtml(journal.title), asHtml(journal.desc), ...stories));
  });

  // Stands in for the web-font service from which the story editor's page loads its fonts.
  web.get('web-fonts/css', () => {
    // The address `400.ttf` is relative to `web-fonts/css`, so a browser asks for
    // `web-fonts/400.ttf`, which the loop below registers from the same table.
    const faces = Object.keys(fontFiles).map(
      (weight) =>
        `@font-face{font-family:"Source Sans Pro";font-weight:${weight};font-display:swap;src:url(${weight}.ttf)}`,
    );
    return new Response(faces.join(''), { headers: { 'Content-Type': 'text/css' } });
  });
  for (const [weight, file] of Object.entries(fontFiles)) {
    web.get(`web-fonts/${weight}.ttf`, async () => new Response(await readFile(path.join(FONTS, file))));
  }
}
