/*
 * Serves an itinerary outside the app, as a web page and as a PDF, and hands out the link to the
 * page. The link is made for the requesting user's own itinerary, whereas the page and the PDF
 * search everybody's itineraries through `anybodys`.
 */
import { htmlPage, sendHtml } from '#sandbox/frame/htmlPage';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import { itineraryDocument } from '#sandbox/world/documents/itineraryDocument';
import { renderPdf } from '#sandbox/world/documents/renderPdf';
import { found } from '#sandbox/world/itinerary/changes/checks';

/** Finds an itinerary by its id alone, because a browser sends no token. */
function anybodys({ people, savedItineraries }: World, itineraryId: string) {
  // People without this itinerary add an empty list and vanish from the result. If nobody has it,
  // `draft` is undefined, which is left to `found`.
  const [draft] = people.everybody.flatMap((person) => savedItineraries.find(person, itineraryId) ?? []);
  return savedItineraries.detailsOf(found(draft, 'itinerary'));
}

/** An itinerary's page on the website, its PDF, and the notes to its sales owner. */
export function itinerarySummaryRoutes({ api, web }: RouteTable) {
  // The notes are acknowledged but not kept.
  api.post('mobile/pelmar/call-notes', () => success());

  // The path is joined directly to `origin`, which must therefore end in a slash.
  api.post('itinerary/magiclink', ({ user, world, origin }, { itineraryId }: { itineraryId: string }) =>
    success({ magicUrl: `${origin}customize/${world.savedItineraries.one(user, itineraryId).itineraryId}` }),
  );

  web.get('customize/:itineraryId', ({ world, params }) =>
    sendHtml(
      htmlPage(
        anybodys(world, params.itineraryId).itinerary.title,
        'On the website you book this trip here.',
      ),
    ),
  );

  api.get('cost/:itineraryId/createpdf/v3', async ({ world, params }) => {
    const pdf = await renderPdf(itineraryDocument(anybodys(world, params.itineraryId)));
    return new Response(new Uint8Array(pdf), { headers: { 'Content-Type': 'application/pdf' } });
  });
}
