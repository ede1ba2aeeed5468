import type { RouteTable } from '#sandbox/frame/routeTable';

const TYPES: Record<string, string> = { png: 'image/png', svg: 'image/svg+xml' };

/** Answers every picture that nobody else has, on the image CDN and elsewhere. */
export function pictureRoutes({ web }: RouteTable) {
  web.get(':file{.+\\.(?:jpe?g|png|svg)}', async ({ params: { file }, query }) => {
    const { renderPicture } = await import('#sandbox/pictures/renderPicture');
    const picture = await renderPicture(file, query);
    const type = TYPES[file.split('.').pop() ?? ''] ?? 'image/jpeg';
    return new Response(new Uint8Array(picture), {
      headers: { 'Content-Type': type, 'Cache-Control': 'max-age=3600' },
    });
  });
}
