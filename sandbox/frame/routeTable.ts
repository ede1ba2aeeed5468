import type { Context, Hono } from 'hono';

import type { World } from '#sandbox/world/createWorld';
import type { Person } from '#sandbox/world/people';

import { toJson } from './origin';
import type { Reply } from './reply';
import { Refusal } from './reply';

type ParamsOf<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? ParamsOf<Segment> & ParamsOf<Rest>
  : Path extends `:${infer Name}{${string}`
    ? Record<Name, string>
    : Path extends `:${infer Name}`
      ? Record<Name, string>
      : unknown;

interface Asked<Path extends string> {
  params: ParamsOf<Path>;
  query: Record<string, string>;
  world: World;
  /** Only for URLs outside the reply's data, such as redirections. The data name files with `ORIGIN`. */
  origin: string;
  headers: Headers;
  url: string;
}

interface AskedByUser<Path extends string> extends Asked<Path> {
  /** The owner of the session token. A guest, or who sends no token, is a person of their own, too. */
  user: Person;
  /** The user's country in lower case, such as "in" for India. */
  market: string;
}

/** A body without the envelope, for the few calls that have none. */
interface Bare {
  bare: unknown;
}

const METHODS = ['get', 'post', 'put', 'patch', 'delete'] as const;
type Method = (typeof METHODS)[number];

type ApiRoutes = Record<
  Method,
  <Path extends string, Body = unknown>(
    path: Path,
    answer: (
      asked: AskedByUser<Path>,
      body: Body,
    ) => Reply | Bare | Response | Promise<Reply | Bare | Response>,
  ) => void
>;

type WebRoutes = Record<
  Method,
  <Path extends string, Body = unknown>(
    path: Path,
    answer: (asked: Asked<Path>, body: Body) => unknown,
  ) => void
>;

export interface RouteTable {
  /** The main and the campaign API: paths below "api/", replies in the envelope, users known by their token. */
  api: ApiRoutes;
  /** Everything else on the origin: web pages, static files and outside services. Answers are sent as they are. */
  web: WebRoutes;
}

/** What the middleware has read of the request. */
export interface SandboxEnv {
  Variables: { body: unknown };
}

type Handler = (context: Context<SandboxEnv>) => Promise<Response>;

/** Fixed segments sort before parameters, so that no area has to know the paths of the others. */
const fixedFirst = (path: string) =>
  path
    .split('/')
    .map((segment) => (segment.startsWith(':') ? 1 : 0))
    .join('');

const unauthorized = () => new Response('', { status: 401 });

export function createRouteTable(world: World) {
  const handlers = new Map<string, { method: Method; path: string; handler: Handler }>();

  const add = (method: Method, path: string, handler: Handler) => {
    const key = `${method} ${path}`;
    if (handlers.has(key)) throw new Error(`Two routes for ${key}`);
    handlers.set(key, { method, path, handler });
  };

  const originOf = (context: Context<SandboxEnv>) => new URL(context.req.url).origin;

  const sendJson = (context: Context<SandboxEnv>, value: unknown) =>
    context.body(toJson(value, originOf(context)), 200, { 'Content-Type': 'application/json' });

  const askedBy = (context: Context<SandboxEnv>) => ({
    params: context.req.param(),
    query: context.req.query(),
    world,
    origin: originOf(context),
    headers: context.req.raw.headers,
    url: context.req.url,
  });

  // Nothing checks that a request has the parameters and the body that its route declares.
  type AnyAnswer = (asked: unknown, body: unknown) => unknown;

  const answerUser =
    (answer: AnyAnswer): Handler =>
    async (context) => {
      const asked = askedBy(context);
      const token = context.req.header('Authorization');
      const user = token ? world.people.byToken(token) : world.people.stranger();
      if (!user) return unauthorized();

      const market = context.req.header('locale') ?? 'in';
      try {
        const reply = await answer({ ...asked, user, market }, context.var.body);
        if (isResponse(reply)) return reply;
        return sendJson(context, isBare(reply) ? reply.bare : reply);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return sendJson(context, { status: error.status, message: error.message });
      }
    };

  const answerAnyone =
    (answer: AnyAnswer): Handler =>
    async (context) => {
      const value = await answer(askedBy(context), context.var.body);
      return isResponse(value) ? value : sendJson(context, value);
    };

  const routes = (prefix: string, toHandler: (answer: AnyAnswer) => Handler) =>
    Object.fromEntries(
      METHODS.map((method) => [
        method,
        (path: string, answer: AnyAnswer) => add(method, prefix + path, toHandler(answer)),
      ]),
    );

  const table = { api: routes('/api/', answerUser), web: routes('/', answerAnyone) } as unknown as RouteTable;

  const mount = (app: Hono<SandboxEnv>) => {
    const sorted = [...handlers.values()].sort((a, b) =>
      fixedFirst(a.path).localeCompare(fixedFirst(b.path)),
    );
    for (const { method, path, handler } of sorted) app.on(method.toUpperCase(), path, handler);
  };

  return { table, mount };
}

const isBare = (reply: unknown): reply is Bare =>
  typeof reply === 'object' && reply !== null && 'bare' in reply;

/** Servers may put a class of their own in the place of `Response`, so `instanceof` does not tell. */
const isResponse = (value: unknown): value is Response =>
  Object.prototype.toString.call(value) === '[object Response]';
