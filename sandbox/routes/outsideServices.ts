/*
 * Answers requests for forecasts, videos, chat, speech and knowledge cards from local data and
 * functions. Plain objects are returned as they are, while films, sound and missing things need a
 * `Response` with its own type or status. Two of the routes work in turn: a video's config gives
 * the address of its film, and the film route reads that file from disk.
 */
import { ORIGIN } from '#sandbox/frame/origin';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { answerTraveller } from '#sandbox/world/support/chatAgent';
import { forecastFor } from '#sandbox/world/tools/forecast';
import { knowledgeCards } from '#sandbox/world/tools/knowledgeCards';
import { hum } from '#sandbox/world/tools/speech';

interface Query {
  queryInput: { text: { text: string } };
}

const notFound = (what: string) => Response.json({ message: `There is no ${what}` }, { status: 404 });

/** Stands in for the companies whose services the app uses directly. */
export function outsideServiceRoutes({ web }: RouteTable) {
  web.get('forecast/:key/:place', ({ params: { place } }) => {
    // `place` holds latitude, longitude and seconds, parted by commas. A part left out at the end
    // becomes 0, as the seconds do in `25.2,55.3`.
    const [latitude = 0, longitude = 0, seconds = 0] = place.split(',').map(Number);
    return forecastFor(latitude, longitude, seconds);
  });

  web.get('video/:id/config', ({ params: { id } }) => {
    // Videos are listed by city, so the id is searched for backwards; cities without tips are
    // passed over.
    const city = cities.find(({ cityId }) => cityTips[cityId]?.video.id === id);
    if (!city) return notFound('such video');
    const cdns = { local: { url: `${ORIGIN}/videos/${id}.mp4` } };
    return {
      request: { files: { hls: { default_cdn: 'local', cdns } } },
      video: { thumbs: { base: city.pictures[0] } },
    };
  });

  // The pattern admits digits with an optional `-wide`, as in `20-wide.mp4`, so the name cannot
  // lead to another directory.
  web.get('videos/:file{\\d+(?:-wide)?\\.mp4}', async ({ params: { file } }) => {
    const { readFile } = await import('node:fs/promises');
    // Any failure to read the file is answered as a missing film.
    const film = await readFile(`${__dirname}/../videos/${file}`).catch(() => undefined);
    if (!film) return notFound('such film');
    return new Response(new Uint8Array(film), { headers: { 'Content-Type': 'video/mp4' } });
  });

  // `:session` also takes the method's name, which follows the session's id after a colon.
  web.post('v2/projects/:projectId/agent/sessions/:session', ({ world }, { queryInput }: Query) => ({
    queryResult: { fulfillmentMessages: answerTraveller(queryInput.text.text, world.clock) },
  }));

  web.get(
    'translate_tts',
    ({ query: { q = '' } }) =>
      new Response(new Uint8Array(hum(q)), { headers: { 'Content-Type': 'audio/wav' } }),
  );

  web.get('api/v1/cards/:id/extended', ({ params: { id } }) => {
    const content = knowledgeCards[id];
    return content ? { content } : notFound('such card');
  });

  // The message is confirmed and then dropped.
  web.post('chat.postMessage', () => ({ ok: true }));
}
