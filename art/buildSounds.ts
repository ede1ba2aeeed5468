/*
 * Synthesizes three short sounds from sine waves and writes them as WAV files to assets/sounds.
 * `addNote` adds up all partials of all notes in one buffer, `reverberate` derives the echoes from
 * that finished buffer, and `render` mixes both, fades the end and evens out the loudness.
 * `toWave` packs the result as 16-bit mono. Nothing random goes in, so the same definitions give
 * the same samples.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const RATE = 22050;
const PEAK = 0.8;
/** Share of a sound over which its last echoes are faded out. */
const FADE_OUT = 0.25;

interface Partial {
  /** Frequency as a multiple of the note's pitch. */
  ratio: number;
  /**
   * Multiplied by the level of the note, so it only weighs the partials against each other.
   */
  level: number;
  /** Seconds until the partial has faded to about a third. */
  decay: number;
}

interface Note {
  at: number;
  level: number;
  /** Seconds until the note is at its full level. */
  attack: number;
  /** Hertz, over the seconds since the note began. */
  pitch: (time: number) => number;
  partials: Partial[];
}

interface Sound {
  seconds: number;
  /**
   * Factor for the echoes when they are added to the dry sound.
   */
  reverb: number;
  notes: Note[];
}

const GLOCKENSPIEL: Partial[] = [
  { ratio: 1, level: 1, decay: 0.42 },
  { ratio: 2, level: 0.2, decay: 0.25 },
  { ratio: 2.76, level: 0.25, decay: 0.14 },
  { ratio: 5.4, level: 0.12, decay: 0.05 },
];

const SPRING: Partial[] = [
  { ratio: 1, level: 1, decay: 0.11 },
  { ratio: 2, level: 0.45, decay: 0.08 },
  { ratio: 3, level: 0.2, decay: 0.05 },
];

/** A bubble that bursts: one quick rise. */
const pop: Sound = {
  seconds: 0.22,
  reverb: 0.08,
  notes: [
    {
      at: 0,
      level: 1,
      attack: 0.004,
      // Rises from 380 Hz towards 1280 Hz. After 0.035 seconds about 63 % of the way is done, near
      // 949 Hz.
      pitch: (time) => 380 + 900 * (1 - Math.exp(-time / 0.035)),
      partials: [
        { ratio: 1, level: 1, decay: 0.028 },
        { ratio: 2, level: 0.15, decay: 0.015 },
      ],
    },
  ],
};

/** A run of small bells up to a bright last one. */
const coinMusic: Sound = {
  seconds: 1.5,
  reverb: 0.18,
  notes: [784, 988, 1175, 1568, 1976].map((hertz, index, run) => ({
    at: index * 0.075,
    level: index === run.length - 1 ? 1 : 0.6,
    attack: 0.003,
    pitch: () => hertz,
    partials: GLOCKENSPIEL,
  })),
};

/** Three hops, each springing up a fifth and landing higher than the one before. */
const kangaroo: Sound = {
  seconds: 1.1,
  reverb: 0.12,
  notes: [294, 370, 440].map((hertz, index) => ({
    at: index * 0.2,
    level: 0.8 + index * 0.1,
    attack: 0.008,
    pitch: (time) => {
      // A wobble of at most 6 %, 18 times a second, that dies away as the hop settles.
      const spring = 1 + 0.06 * Math.exp(-time / 0.12) * Math.sin(2 * Math.PI * 18 * time);
      // The middle factor glides from 1 to 1.5, so the hop at 294 Hz ends near 441 Hz.
      return hertz * (1 + 0.5 * (1 - Math.exp(-time / 0.05))) * spring;
    },
    partials: SPRING,
  })),
};

function addNote(track: Float64Array, { at, level, attack, pitch, partials }: Note) {
  const start = Math.round(at * RATE);
  for (const partial of partials) {
    // The phase is summed sample by sample because the pitch may move; a sine of pitch times time
    // would sound wrong during a glide.
    let phase = 0;
    for (let index = start; index < track.length; index++) {
      const time = (index - start) / RATE;
      const hertz = pitch(time) * partial.ratio;
      // Tones above half the sample rate would fold back as false lower ones. The last bell's 5.4
      // partial, 1976 * 5.4 = 10670 Hz, exceeds the limit of 9922.5 Hz and is dropped at once.
      if (hertz > RATE * 0.45) break;
      // The squared sine starts and ends flat, which avoids a click at the onset.
      const rise = Math.sin((Math.PI / 2) * Math.min(time / attack, 1)) ** 2;
      track[index]! += level * partial.level * rise * Math.exp(-time / partial.decay) * Math.sin(phase);
      phase += (2 * Math.PI * hertz) / RATE;
    }
  }
}

/** What a small room sends back: echoes that feed themselves, then blurred. */
function reverberate(dry: Float64Array): Float64Array {
  const wet = new Float64Array(dry.length);
  // Four echo lines side by side, with delays of 655, 818, 906 and 964 samples. The differing
  // lengths spread the echoes out, and a feedback of 0.72, being below 1, lets them die away.
  for (const seconds of [0.0297, 0.0371, 0.0411, 0.0437]) {
    const delay = Math.round(seconds * RATE);
    const echo = new Float64Array(dry.length);
    for (let index = delay; index < dry.length; index++) {
      echo[index] = dry[index - delay]! + 0.72 * echo[index - delay]!;
      wet[index]! += echo[index]! / 4;
    }
  }
  // Two all-pass filters in a row, 110 and 37 samples long. They smear the echoes in time without
  // favouring a frequency, and the same factor 0.7 in both lines is what makes that hold.
  return [0.005, 0.0017].reduce((input, seconds) => {
    const delay = Math.round(seconds * RATE);
    const output = new Float64Array(input.length);
    for (let index = 0; index < input.length; index++) {
      const past = index < delay ? 0 : input[index - delay]! + 0.7 * output[index - delay]!;
      output[index] = past - 0.7 * input[index]!;
    }
    return output;
  }, wet);
}

function render({ seconds, reverb, notes }: Sound): Float64Array {
  const dry = new Float64Array(Math.round(seconds * RATE));
  for (const note of notes) addNote(dry, note);

  const room = reverberate(dry);
  const mix = dry.map((sample, index) => {
    // Falls from about 4 to 0, so the first three quarters keep their full level and the last
    // sample is exactly silent.
    const left = (dry.length - 1 - index) / (FADE_OUT * dry.length);
    return (sample + reverb * room[index]!) * Math.sin((Math.PI / 2) * Math.min(left, 1)) ** 2;
  });
  // Scaling by the loudest sample frees the levels above from having to add up to 1. It needs at
  // least one sample that is not zero.
  const loudest = mix.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);
  return mix.map((sample) => (sample / loudest) * PEAK);
}

function toWave(samples: Float64Array): Buffer {
  const header = Buffer.alloc(44);
  const size = samples.length * 2;
  header.write('RIFF', 0);
  // RIFF counts what follows its first 8 bytes: the other 36 of the header and the samples.
  header.writeUInt32LE(36 + size, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  // Format 1 is uncompressed PCM; the next field is the number of channels.
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(size, 40);

  const data = Buffer.alloc(size);
  // With a peak of 0.8 the values stay within ±26214, inside the 16-bit range.
  samples.forEach((sample, index) => data.writeInt16LE(Math.round(sample * 32767), index * 2));
  return Buffer.concat([header, data]);
}

const folder = path.join(__dirname, '../assets/sounds');
mkdirSync(folder, { recursive: true });
for (const [file, sound] of Object.entries({ pop, coin_music: coinMusic, kangaroo })) {
  writeFileSync(path.join(folder, `${file}.wav`), toWave(render(sound)));
}
