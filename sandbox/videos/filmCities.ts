// Films every city by moving slowly towards its landmark: node --import tsx sandbox/videos/filmCities.ts
// Needs ffmpeg. The films are kept beside this file, so run it again when cities or their pictures change.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { renderPicture } from '#sandbox/pictures/renderPicture';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { upright } from '#sandbox/world/picture';

// As tall as a phone, like the still pictures of the stories.
const FRAME = { width: 480, height: 1032 };
/** The picture is larger than the film, so that it can move by less than a point. */
const DETAIL = 3;
const SECONDS = 8;
const CLOSER = 0.12;

async function film(address: string, target: string) {
  const file = upright(address).replace(/^.*?pictures/, 'pictures');
  const picture = await renderPicture(file, { h: String(FRAME.height), dpr: '2' });
  const source = path.join(mkdtempSync(path.join(tmpdir(), 'film-')), 'picture.jpg');
  writeFileSync(source, picture);

  // There and back again, so that a film can begin anew without a jump.
  const zoom = `(1+${CLOSER / 2}*(1-cos(2*PI*t/${SECONDS})))`;
  const [width, height] = [FRAME.width * DETAIL, FRAME.height * DETAIL];
  const steps = [
    `scale=w='2*trunc(${width / 2}*${zoom})':h='2*trunc(${height / 2}*${zoom})':eval=frame`,
    `crop=${width}:${height}:(iw-ow)/2:(ih-oh)*0.85`,
    `scale=${FRAME.width}:${FRAME.height}:flags=area`,
  ];
  const encoding = ['-c:v', 'libx264', '-crf', '34', '-preset', 'veryslow', '-pix_fmt', 'yuv420p'];
  const input = ['-loop', '1', '-framerate', '25', '-t', String(SECONDS), '-i', source];
  const output = ['-vf', steps.join(','), ...encoding, '-movflags', '+faststart', target];
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...input, ...output]);
}

void (async () => {
  for (const { cityId, pictures } of cities) {
    const id = cityTips[cityId]?.video.id;
    if (id && pictures[0]) await film(pictures[0], path.join(__dirname, `${id}.mp4`));
  }
})();
