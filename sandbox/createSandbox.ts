import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { NextAnswer } from './frame/nextAnswers';
import { createNextAnswers } from './frame/nextAnswers';
import { createRouteTable } from './frame/routeTable';
import { areas } from './routes/areas';
import { createWorld } from './world/createWorld';

/** Path as in the route files: without the origin, "api/" and the query. */
const pathOf = (url: string) => decodeURI(new URL(url).pathname).replace(/^\/(api\/)?/, '');

/** A back end of its own, whose `app` answers over a port as well as in process, through `app.request`. */
export function createSandbox() {
  let world = createWorld();
  const nextAnswers = createNextAnswers();

  const app = new Hono();
  app.use(cors({ origin: '*', allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] }));
  app.use(async (context, next) => {
    const ordered = await nextAnswers.take(pathOf(context.req.url));
    if (ordered) return ordered;
    return next();
  });

  const routes = createRouteTable(() => world);
  areas.forEach((addRoutes) => addRoutes(routes.table));
  routes.mount(app);

  app.notFound((context) => {
    const message = `The sandbox does not know ${context.req.method} ${context.req.path}`;
    return context.json({ status: 'ERROR', message }, 501);
  });
  app.onError((error, context) => {
    console.error(`${context.req.method} ${context.req.path} failed in the sandbox:`, error);
    return context.json({ status: 'ERROR', message: String(error) }, 500);
  });

  return {
    app,
    get world() {
      return world;
    },
    /** Everything as it was at the start. */
    reset() {
      world = createWorld();
      nextAnswers.clear();
    },
    /** Lets the next request to a path, such as "mobile/voucher" or "itinerary/:itineraryId/details", go wrong. */
    nextAnswer: (path: string, answer: NextAnswer) => nextAnswers.order(path, answer),
  };
}

export type Sandbox = ReturnType<typeof createSandbox>;
