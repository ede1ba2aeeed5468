import type { RouteTable } from '#sandbox/frame/routeTable';

export function pictureRoutes({ web }: RouteTable) {
  web.get(':file{.+\\.(?:jpe?g|png|webp|svg)}', ({ params, query }) => ({ params, query }));
}
