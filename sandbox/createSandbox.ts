import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { NextAnswer } from './frame/nextAnswers';
import { createNextAnswers } from './frame/nextAnswers';
import { readBody } from './frame/readBody';
import { createRequestLog } from './frame/requestLog';
import type { SandboxEnv } from './frame/routeTable';
import { createRouteTable } from './frame/routeTable';
import { areas } from './routes/areas';
import { developerRoutes } from './routes/developer';
import type { Settings } from './world/createWorld';
import { createWorld } from './world/createWorld';

const defaults: Settings = {
  market: 'in',
  appOrigin: 'http://localhost:8081/',
  isChatOffHours: false,
  paymentGateway: 'RAZORPAY_V2',
  dealSale: 'AHEAD',
};

/** The path as the route files write it: without the origin, "api/" and the query. */
const pathOf = (url: string) => new URL(url).pathname.replace(/^\/(api\/)?/, '');

/** A back end of its own, whose `app` answers over a port as well as in process, through `app.request`. */
export function createSandbox(options: Partial<Settings> = {}) {
  const settings = { ...defaults, ...options };
  const world = createWorld(settings);
  const nextAnswers = createNextAnswers();
  const requestLog = createRequestLog();

  const app = new Hono<SandboxEnv>();
  app.use(cors({ origin: '*', allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] }));
  app.use(async (context, next) => {
    const path = pathOf(context.req.url);
    const body = await readBody(context.req);
    context.set('body', body);

    const seen = requestLog.add({ method: context.req.method, path, query: context.req.query(), body });
    const ordered = await nextAnswers.take(path, next);
    if (ordered) context.res = ordered;
    else await next();
    seen.status = context.res.status;
  });

  const routes = createRouteTable(world);
  areas.forEach((addRoutes) => addRoutes(routes.table));

  const sandbox = {
    app,
    world,
    /** The latest requests, of which the last is the newest. */
    requests: requestLog.requests,
    /**
     * Replaces the answer to the next request to a path, such as "mobile/voucher" or
     * "itinerary/:itineraryId/details".
     */
    nextAnswer: (path: string, answer: NextAnswer) => nextAnswers.order(path, answer),
    /** Holds back the answer to the next request to a path until the returned function is called. */
    holdAnswer(path: string): () => void {
      let answer = () => {};
      nextAnswers.order(path, new Promise<void>((resolve) => (answer = resolve)));
      return answer;
    },
    /** Puts everything back to how it was at the start. */
    reset() {
      Object.assign(world, createWorld(settings));
      nextAnswers.clear();
      requestLog.clear();
    },
  };

  developerRoutes(routes.table, sandbox);
  routes.mount(app);

  app.notFound((context) => {
    const message = `The sandbox does not know ${context.req.method} ${context.req.path}`;
    console.error(message);
    return context.json({ status: 'ERROR', message }, 501);
  });
  app.onError((error, context) => {
    console.error(`${context.req.method} ${context.req.path} failed in the sandbox:`, error);
    return context.json({ status: 'ERROR', message: String(error) }, 500);
  });

  return sandbox;
}

export type Sandbox = ReturnType<typeof createSandbox>;
