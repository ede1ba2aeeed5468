import type { RouteTable } from '#sandbox/frame/routeTable';
import { drawMap } from '#sandbox/pictures/drawMap';
import type * as Renderer from '#sandbox/pictures/renderPicture';

const TYPES: Record<string, string> = { png: 'image/png', svg: 'image/svg+xml' };

// Loaded with the first picture. `require` is needed, because the runner of the browser journeys can't
// compile what is imported later.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const renderer = (): typeof Renderer => require('#sandbox/pictures/renderPicture');

/** Draws every picture that no other route answers, on the image CDN and elsewhere. */
export function pictureRoutes({ web }: RouteTable) {
  web.get(
    'maps/picture',
    ({ query }) =>
      new Response(drawMap(query.center ?? ''), { headers: { 'Content-Type': 'image/svg+xml' } }),
  );

  web.get(':file{.+\\.(?:jpe?g|png|svg)}', async ({ params: { file }, query }) => {
    const { renderPicture } = renderer();
    const picture = await renderPicture(file, query);
    const type = TYPES[file.split('.').pop() ?? ''] ?? 'image/jpeg';
    return new Response(new Uint8Array(picture), {
      headers: { 'Content-Type': type, 'Cache-Control': 'max-age=3600' },
    });
  });
}
