import { createClock } from './clock';
import { createIds } from './createIds';
import { createPeople } from './people';

/** All that the sandbox knows, in memory and the same at every start. Each area adds its own part. */
export function createWorld() {
  const clock = createClock();
  const ids = createIds();

  return {
    clock,
    ids,
    people: createPeople(ids),
  };
}

export type World = ReturnType<typeof createWorld>;
