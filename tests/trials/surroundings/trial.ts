// Plays random moves over a rough network, and leaves out of a failing run what it fails without.
import { pass } from './fingers';
import { network, roughFetch, type Exchange, type Mishap } from './network';
import { startAfresh, startClock } from './phone';

export type Random = () => number;

export interface Fault {
  kind: string;
  detail: string;
}

export interface Move<Visit> {
  when: (visit: Visit) => boolean;
  run: (visit: Visit) => Promise<unknown>;
  /** How often it is drawn, compared with the others. 1 unless given. */
  weight?: number;
}

type Witness<Visit> = (exchange: Exchange, visit: Visit) => Fault | undefined | void;

/** What a traveller may do, and what must hold whatever she does. A visit is what one run remembers. */
export interface Trial<Visit> {
  prepare: () => Visit;
  /** Opens the first screen. */
  enter: (visit: Visit) => Promise<unknown>;
  moves: Record<string, Move<Visit>>;
  /** Draws the next move; none ends the run. */
  drawMove: (visit: Visit, random: Random, count: number) => string | undefined;
  drawMishap: (exchange: Exchange, random: Random) => Mishap | undefined;
  afterMove?: (visit: Visit) => void;
  onSent?: Witness<Visit>;
  onCarriedOut?: Witness<Visit>;
  onDelivered?: Witness<Visit>;
  /** Called when the network is well again and all requests have ended. */
  judge: (visit: Visit) => Promise<Fault | undefined>;
}

type Step = string | Mishap;
interface Run {
  steps: Step[];
  fault?: Fault;
}

/** Longer than any request lives. */
const CALM_SECONDS = 75;

function createRandom(seed: number): Random {
  let state = seed * 7919;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export const oneOf = <Item>(items: readonly Item[], random: Random) =>
  items[Math.floor(random() * items.length)]!;

/** One of the moves that are possible at this moment, by their weights. */
export function drawByWeight<Visit, SomeMove extends Move<Visit>>(
  moves: Record<string, SomeMove>,
  visit: Visit,
  random: Random,
  weightOf: (move: SomeMove) => number = ({ weight = 1 }) => weight,
): string | undefined {
  const possible = Object.entries(moves).filter(([, move]) => move.when(visit));
  let left = random() * possible.reduce((sum, [, move]) => sum + weightOf(move), 0);
  return possible.find(([, move]) => (left -= weightOf(move)) < 0)?.[0];
}

/** A request arrives before the app's time-out of a minute, or never. Its reply may come later. */
export function drawKind(path: string, kinds: readonly Mishap['kind'][], random: Random): Mishap {
  const kind = path.endsWith('calculateCost') && random() < 0.5 ? 'costing slow' : oneOf(kinds, random);
  if (!/late|slow/.test(kind)) return { path, kind };
  return { path, kind, seconds: oneOf(kind === 'request late' ? [4, 10, 25] : [4, 10, 25, 70], random) };
}

/** Plays these steps again, or draws new ones. */
async function play<Visit>(trial: Trial<Visit>, source: Step[] | Random): Promise<Run> {
  startAfresh();
  const visit = trial.prepare();
  const steps: Step[] = [];
  const waiting: Mishap[] = [];
  const askedInMove = new Set<string>();
  let random = typeof source === 'function' ? source : undefined;
  let fault: Fault | undefined;
  const witness = (see?: Witness<Visit>) => (exchange: Exchange) => {
    const seen = see?.(exchange, visit);
    fault ??= seen ?? undefined;
  };

  globalThis.fetch = roughFetch({
    mishapFor(exchange) {
      const { path } = exchange;
      const index = waiting.findIndex((mishap) => mishap.path === path);
      if (index >= 0) return waiting.splice(index, 1)[0];
      // Only a move's first request to a path, so that a mishap noted before the move befalls the same one again.
      const mishap =
        random && steps.length > 0 && !askedInMove.has(path) ? trial.drawMishap(exchange, random) : undefined;
      askedInMove.add(path);
      if (mishap) steps.splice(-1, 0, mishap);
      return mishap;
    },
    onSent: witness(trial.onSent),
    onCarriedOut: witness(trial.onCarriedOut),
    onDelivered: witness(trial.onDelivered),
  });

  async function take(step: Step) {
    steps.push(step);
    askedInMove.clear();
    if (typeof step !== 'string') return void waiting.push(step);
    const move = trial.moves[step];
    if (!move?.when(visit)) return;
    await move.run(visit);
    await pass(700);
    trial.afterMove?.(visit);
  }

  await trial.enter(visit);
  if (typeof source !== 'function') {
    for (const step of source) if (!fault) await take(step);
  } else {
    for (let count = 0; !fault; count += 1) {
      const name = trial.drawMove(visit, source, count);
      if (!name) break;
      await take(name);
    }
  }

  random = undefined;
  waiting.length = 0;
  network.isOffline = false;
  for (let second = 0; second < CALM_SECONDS && !fault; second += 1) {
    await pass(1000);
    trial.afterMove?.(visit);
  }
  // What is witnessed meanwhile counts, too.
  const verdict = await trial.judge(visit);
  fault ??= verdict;
  return { steps, fault };
}

/** Leaves out ever smaller pieces of a failing run, as long as it fails in the same way. */
async function shrink<Visit>(trial: Trial<Visit>, run: Run): Promise<Run> {
  for (const size of [8, 4, 2, 1, 1]) {
    for (let end = run.steps.length; end > 0; end -= size) {
      const fewer = run.steps.filter((_, index) => index < end - size || index >= end);
      const shorter = await play(trial, fewer);
      if (shorter.fault?.kind === run.fault?.kind) run = shorter;
    }
  }
  return run;
}

const describeStep = (step: Step) =>
  typeof step === 'string'
    ? step
    : `[next ${step.path}: ${step.kind}${step.seconds ? ` ${step.seconds} s` : ''}]`;

const seedCount = Number(process.env.TRIAL_SEEDS ?? 5);
const firstSeed = Number(process.env.TRIAL_FROM ?? 1);

/** Declares a test for each seed. `npm run trials` chooses them. */
export function tryOut<Visit>(promise: string, trialFor: (seed: number) => Trial<Visit>): void {
  startClock();
  const seeds = Array.from({ length: seedCount }, (_, index) => firstSeed + index);

  test.each(seeds)(
    `seed %i: ${promise}`,
    async (seed) => {
      const trial = trialFor(seed);
      const run = await play(trial, createRandom(seed));
      if (!run.fault) return;
      const { steps, fault } = await shrink(trial, run);
      throw new Error(`${fault!.kind}: ${fault!.detail}\n${steps.map(describeStep).join(' → ')}`);
    },
    900_000,
  );
}
