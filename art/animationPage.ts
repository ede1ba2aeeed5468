import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { loadAnimations, type Animation } from './loadAnimations';

const player = path.join(__dirname, '../node_modules/lottie-web/build/player/lottie_light.min.js');

const style = `
  body { margin: 24px; background: #f7f8fb; color: #2c2f42; font: 13px system-ui, sans-serif }
  h2 { font-size: 17px; margin: 28px 0 10px }
  section { display: flex; flex-wrap: wrap; gap: 14px }
  figure { margin: 0 }
  figure div { width: 260px; height: 260px; background: #dde2ec; border-radius: 8px; overflow: hidden }
  figcaption { margin-top: 5px; max-width: 260px }`;

const caption = ({ name, document: { w, h, fr, ip, op } }: Animation) =>
  `${name}, ${w} × ${h}, ${((op - ip) / fr).toFixed(1)} s`;

const familySection = (family: string, animations: readonly Animation[]) => {
  const figures = animations.map(
    (animation) =>
      `<figure><div data-animation="${animation.name}"></div><figcaption>${caption(animation)}</figcaption></figure>`,
  );
  return `<h2>${family}</h2><section>${figures.join('')}</section>`;
};

/** A page that needs no other file and plays the animations, over and over. */
export const animationPage = async (animations: readonly Animation[]) => {
  const families = [...new Set(animations.map(({ family }) => family))];
  const documents = Object.fromEntries(animations.map(({ name, document }) => [name, document]));
  return `<!doctype html><meta charset="utf-8"><title>Animations</title><style>${style}</style>
${families
  .map((family) =>
    familySection(
      family,
      animations.filter((one) => one.family === family),
    ),
  )
  .join('\n')}
<script>${(await readFile(player, 'utf8')).replaceAll('</script', '<\\/script')}</script>
<script>
  const documents = ${JSON.stringify(documents)};
  const play = (container) =>
    lottie.loadAnimation({ container, loop: true, autoplay: true, animationData: documents[container.dataset.animation] });
  const watcher = new IntersectionObserver((entries) => {
    for (const { target, isIntersecting } of entries) {
      target.player ??= play(target);
      if (isIntersecting) target.player.play(); else target.player.pause();
    }
  });
  document.querySelectorAll('[data-animation]').forEach((box) => watcher.observe(box));
</script>`;
};

/** npx tsx art/animationPage.ts [file] */
const main = async () => {
  const file = process.argv[2] ?? '/tmp/animations.html';
  await writeFile(file, await animationPage(await loadAnimations()));
  console.log(file);
};

if (require.main === module) void main();
