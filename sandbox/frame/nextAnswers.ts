import type { Reply } from './reply';

/**
 * "fail" is a server error, a number any other HTTP code, "expired" the refusal of a session, "malformed" a
 * page instead of JSON, "late" the true answer after two seconds, a promise the true answer once it resolves, "lost" a
 * server error although the request was carried out.
 * A reply is sent in place of the true one.
 */
export type NextAnswer =
  'fail' | 'hang' | 'expired' | 'malformed' | 'late' | 'lost' | number | Reply | Promise<unknown>;

const LATE_MS = 2000;

const forever = () => new Promise<never>(() => {});
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const isSamePath = (pattern: string, path: string) => {
  const segments = path.split('/');
  const wanted = pattern.split('/');
  return (
    wanted.length === segments.length &&
    wanted.every((part, index) => part.startsWith(':') || part === segments[index])
  );
};

/** Answers that a test, or a developer, has ordered for the next request to a path. */
export function createNextAnswers() {
  const ordered: { path: string; answer: NextAnswer }[] = [];

  return {
    order: (path: string, answer: NextAnswer) => void ordered.push({ path, answer }),
    clear: () => void (ordered.length = 0),

    /** The ordered answer, or nothing when the true one is to be given. */
    async take(path: string, carryOut: () => Promise<void>): Promise<Response | undefined> {
      const index = ordered.findIndex((order) => isSamePath(order.path, path));
      const answer = ordered.splice(index, index < 0 ? 0 : 1)[0]?.answer;
      if (answer === undefined) return undefined;
      if (answer === 'hang') return forever();
      if (answer === 'fail') return new Response('', { status: 500 });
      if (answer === 'expired') return new Response('', { status: 401 });
      if (answer === 'malformed') return new Response('<h1>Back soon</h1>');
      if (answer === 'lost') {
        await carryOut();
        return new Response('', { status: 502 });
      }
      if (typeof answer === 'number') return new Response(null, { status: answer });
      if (answer === 'late' || answer instanceof Promise) {
        await (answer === 'late' ? wait(LATE_MS) : answer);
        return undefined;
      }
      return Response.json(answer);
    },
  };
}
