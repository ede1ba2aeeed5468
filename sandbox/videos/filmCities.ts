// Films every city by moving slowly over a drawing of it: node --import tsx sandbox/videos/filmCities.ts
// Needs ffmpeg. The films are kept beside this file, so only new cities make it necessary to run it again.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { renderPicture } from '#sandbox/pictures/renderPicture';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';

const FRAME = { width: 480, height: 960 };
const PANORAMA_WIDTH = 1920;
const SECONDS = 8;

async function film(picture: string, target: string) {
  const file = picture.replace(/^.*?pictures/, 'pictures');
  const panorama = await renderPicture(file, { w: String(PANORAMA_WIDTH), h: String(FRAME.height) });
  const source = path.join(mkdtempSync(path.join(tmpdir(), 'film-')), 'panorama.jpg');
  writeFileSync(source, panorama);

  // There and back again, so that a film can begin anew without a jump.
  const offset = `(iw-${FRAME.width})/2*(1-cos(2*PI*t/${SECONDS}))`;
  const crop = `crop=${FRAME.width}:${FRAME.height}:x='${offset}':y=0`;
  const encoding = ['-c:v', 'libx264', '-crf', '30', '-preset', 'veryslow', '-pix_fmt', 'yuv420p'];
  const input = ['-loop', '1', '-framerate', '25', '-t', String(SECONDS), '-i', source];
  execFileSync('ffmpeg', [
    '-y',
    '-loglevel',
    'error',
    ...input,
    '-vf',
    crop,
    ...encoding,
    '-movflags',
    '+faststart',
    target,
  ]);
}

void (async () => {
  for (const { cityId, pictures } of cities) {
    const id = cityTips[cityId]?.video.id;
    if (id && pictures[0]) await film(pictures[0], path.join(__dirname, `${id}.mp4`));
  }
})();
