// npm run trials -- paying 300 5000     plays 300 random runs of one trial, from seed 5000 on
import { countWorkers } from './tools/countWorkers';
import { quit, quitCleanly, startProcess } from './tools/processes';

const TRIALS = ['paying', 'writing', 'choosing', 'changing', 'visiting'];
/** What one process plays before it makes room for another, since it keeps some memory of each run. */
const PORTION = 25;

interface Portion {
  trial: string;
  from: number;
  seeds: number;
}

const split = (trial: string, seeds: number, from: number): Portion[] =>
  Array.from({ length: Math.ceil(seeds / PORTION) }, (_, index) => ({
    trial,
    from: from + index * PORTION,
    seeds: Math.min(PORTION, seeds - index * PORTION),
  }));

async function passes({ trial, from, seeds }: Portion): Promise<boolean> {
  const lines: string[] = [];
  const { exitCode } = startProcess(
    'jest',
    ['--runInBand', '--silent', '--forceExit', `tests/trials/${trial}.test`],
    {
      env: { TRIAL_SEEDS: `${seeds}`, TRIAL_FROM: `${from}` },
      onLine: (line) => lines.push(line),
    },
  );
  const passed = (await exitCode) === 0;
  console.log(`${passed ? '✓' : '✗'} ${trial}, seeds ${from} to ${from + seeds - 1}`);
  // Whatever the trial found, without the way through its own code.
  if (!passed) console.log(lines.filter((line) => !/^ *(at |✓|\d* *\||> \d)/.test(line)).join('\n'));
  return passed;
}

async function main() {
  quitCleanly({ codeAfterCtrlC: 130 });
  const [chosen, seeds = '50', from = '1'] = process.argv.slice(2);
  if (chosen && !TRIALS.includes(chosen)) {
    return quit(1, `There is no trial "${chosen}", only ${TRIALS.join(', ')}.`);
  }

  const trials = chosen ? [chosen] : TRIALS;
  const waiting = trials.flatMap((trial) => split(trial, Number(seeds), Number(from)));
  let failed = 0;
  async function play() {
    for (let portion = waiting.shift(); portion; portion = waiting.shift()) {
      if (!(await passes(portion))) failed += 1;
    }
  }
  await Promise.all(Array.from({ length: countWorkers() }, play));
  return quit(failed > 0 ? 1 : 0);
}

void main();
