/*
 * Serves files from sealed addresses. The seal is checked against the path, then the path is
 * looked up among the uploads, and only if it isn't there does its first part choose a function
 * that composes the document, which is sent as a PDF. Those functions find the trip or traveller
 * by the ID in the path, without a user, so the seal is what guards them.
 */
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import type { Document } from '#sandbox/world/documents/Document';
import { itineraryDocument } from '#sandbox/world/documents/itineraryDocument';
import { passportDocument } from '#sandbox/world/documents/passportDocument';
import { receiptDocument } from '#sandbox/world/documents/receiptDocument';
import { renderPdf } from '#sandbox/world/documents/renderPdf';
import { taxDocument } from '#sandbox/world/documents/taxDocument';
import { voucherDocument } from '#sandbox/world/documents/voucherDocument';
import { documentPath, sealOf, type TaxPaper } from '#sandbox/world/files';
import { findVisaDocument } from '#sandbox/world/visas/visaDocuments';

/** Documents that nobody has uploaded. They are written anew whenever they are opened. */
const documents: Record<string, (world: World, path: string) => Document | undefined> = {
  papers: ({ travellers }, path) => {
    const traveller = travellers.anybody(path.split('/')[1] ?? '');
    return traveller && passportDocument(traveller);
  },

  itineraries: ({ trips }, path) => {
    const found = trips.anybodys(path.split('/')[1] ?? '');
    return found && itineraryDocument(trips.detailsOf(found.trip));
  },

  receipts: ({ trips }, path) => {
    const [, itineraryId = '', number] = path.split('/');
    const trip = trips.anybodys(itineraryId)?.trip;
    // Receipts are numbered from 1: `receipts/<itinerary>/1` is the instalment at index 0. A
    // missing or odd number finds nothing, and ends as a 404.
    const instalment = trip && trips.instalmentsOf(trip)[Number(number) - 1];
    return instalment && receiptDocument(trip.plan.title, instalment);
  },

  samples: (_, path) => {
    // The details may hold markup, which is stripped because the document takes plain text.
    const sample = findVisaDocument(path.split('/')[1] ?? '');
    return (
      sample && {
        title: sample.name,
        subtitle: 'A sample for your visa',
        sections: [
          { title: 'What it must look like', rows: [], text: sample.details?.replace(/<[^>]+>/g, '') },
        ],
      }
    );
  },

  vouchers: (world, path) => vouchers(world, path, 'vouchers'),
  tickets: (world, path) => vouchers(world, path, 'tickets'),
  invoices: (world, path) => taxPaper(world, path, 'invoices'),
  tcs: (world, path) => taxPaper(world, path, 'tcs'),
};

function taxPaper({ trips }: World, path: string, kind: TaxPaper) {
  const trip = trips.anybodys(path.split('/')[1] ?? '')?.trip;
  return trip && taxDocument(kind, trip.plan.title, trips.instalmentsOf(trip));
}

/**
 * The last argument chooses the items. With the reference `all` each one is taken; otherwise an
 * item counts only if the address built for it equals the path asked for. This function and
 * documentPath must therefore agree on how a path is built.
 */
function vouchers({ trips }: World, path: string, kind: 'vouchers' | 'tickets') {
  const [, itineraryId = '', reference] = path.split('/');
  const found = trips.anybodys(itineraryId);
  if (!found) return undefined;
  const { owner, trip } = found;
  return voucherDocument(
    trips.detailsOf(trip),
    trips.vouchersOf(owner, trip),
    trips.partyOf(owner, trip),
    (item) => reference === 'all' || documentPath(kind, itineraryId, item) === path,
  );
}

const notFound = () => new Response('There is no such file', { status: 404 });

/**
 * Wrapping the bytes gives the response one kind of body, whether they come from an upload or from
 * the PDF writer.
 */
const send = (bytes: ArrayBuffer | Uint8Array, type: string) =>
  new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } });

export function fileRoutes({ web }: RouteTable) {
  // This file has a fixed address, because the component catalogue has no reply from which to take a sealed
  // one.
  web.get('samples/passport.pdf', async ({ world }) => {
    const document = documents.samples?.(world, 'samples/passport');
    return document ? send(await renderPdf(document), 'application/pdf') : notFound();
  });

  web.get('files/:seal/:path{.+}', async ({ world, params: { seal, path } }) => {
    // This comes before any lookup, so a wrong seal and a missing file get the same answer. `{.+}`
    // in the route lets the path hold slashes, and the seal covers all of it.
    if (seal !== sealOf(path)) return notFound();
    const upload = world.uploads.byKey(path);
    if (upload) return send(upload.bytes, upload.type);

    const document = documents[path.split('/')[0] ?? '']?.(world, path);
    if (!document) return notFound();
    return send(await renderPdf(document), 'application/pdf');
  });

  // Whoever was given the address can upload the file, once.
  web.put('files/:seal/:path{.+}', ({ world, params: { seal, path } }, bytes: ArrayBuffer) => {
    const upload = world.uploads.byKey(path);
    // An upload must already be entered in the store, with no bytes yet. Once it has some, a
    // second try gets a 404, but an empty body leaves it open.
    if (seal !== sealOf(path) || !upload || upload.bytes.byteLength) return notFound();
    upload.bytes = bytes;
    return {};
  });
}
