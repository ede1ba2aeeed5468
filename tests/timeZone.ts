import { runInThisContext } from 'node:vm';

const { env } = runInThisContext('process') as NodeJS.Process;
const former = env.TZ;

/** Moves the tests around the call to a time zone. The `process` that Jest gives them can't do it. */
export function inTimeZone(zone: string): void {
  beforeAll(() => void (env.TZ = zone));
  afterAll(() => {
    if (former === undefined) delete env.TZ;
    else env.TZ = former;
  });
}
