import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import type { Document } from '#sandbox/world/documents/Document';
import { voucherDocument } from '#sandbox/world/documents/voucherDocument';
import { documentPath, sealOf } from '#sandbox/world/files';

const notFound = () => new Response('There is no such file', { status: 404 });

/** Papers are not kept, but written anew whenever they are opened. */
function documentAt({ trips }: World, path: string): Document | undefined {
  const [kind, itineraryId = '', reference] = path.split('/');
  const found = trips.anybodys(itineraryId);
  if (!found || (kind !== 'vouchers' && kind !== 'tickets')) return undefined;

  const { owner, trip } = found;
  return voucherDocument(
    trips.detailsOf(trip),
    trips.vouchersOf(owner, trip),
    trips.partyOf(owner, trip),
    (item) => reference === 'all' || documentPath(kind, itineraryId, item) === path,
  );
}

export function fileRoutes({ web }: RouteTable) {
  web.get('files/:seal/:path{.+}', async ({ world, params: { seal, path } }) => {
    const document = seal === sealOf(path) && documentAt(world, path);
    if (!document) return notFound();
    const { renderPdf } = await import('#sandbox/world/documents/renderPdf');
    const pdf = await renderPdf(document);
    return new Response(new Uint8Array(pdf), { headers: { 'Content-Type': 'application/pdf' } });
  });
}
