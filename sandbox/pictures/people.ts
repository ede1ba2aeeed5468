import { cast } from '#art/kit/cast';
import { colours, lighter } from '#art/kit/colours';
import type { Person } from '#art/kit/person';
import { headAndShoulders, person, poses } from '#art/kit/person';
import { box, draw, each, gradient, place } from '#art/kit/svg';

import type { Canvas } from './canvas';
import { pick } from './canvas';

export const women: readonly Person[] = [cast.meera, cast.lakshmi, cast.zoya, cast.kavya, cast.agentNisha];
export const men: readonly Person[] = [cast.arjun, cast.gopal, cast.harpreet, cast.joseph, cast.agentVikram];

export const portrait =
  (people: readonly Person[]) =>
  ({ width, height, random }: Canvas) => {
    const backdrop = pick(random, [
      colours.mint,
      colours.straw,
      colours.rose,
      colours.lilac,
      colours.sky,
      colours.sand,
    ]);
    const scale = Math.min(width, height) / 98;
    return draw(
      box(0, 0, width, height, gradient(lighter(backdrop, 0.5), backdrop)),
      place(headAndShoulders(pick(random, people)), { x: width / 2, y: height - 56 * scale, scale }),
    );
  };

const companies: Record<string, readonly Person[]> = {
  couple: [cast.arjun, cast.meera],
  family: [cast.gopal, cast.tara, cast.kabir, cast.kavya],
  friends: [cast.zoya, cast.harpreet, cast.joseph],
  solo: [cast.joseph],
};

/**
 * Side by side; one or two are seen down to their knees, and more of them down to their feet. Nothing lies behind them,
 * since the app also shows them as shadows.
 */
export const travellers = ({ width, height, name }: Canvas) => {
  const company = companies[name] ?? women.slice(0, 1);
  const size = Math.min(width, height);
  const scale = size / Math.max(company.length > 2 ? 230 : 158, 58 * company.length + 30);
  return each(company, (one, index) =>
    place(person({ ...one, pose: index === company.length - 1 ? poses.wave : poses.stand }), {
      // The waving arm needs room too.
      x: width / 2 + ((index - (company.length - 1) / 2) * 58 - 10) * scale,
      y: Math.max(size * 0.98, size * 0.06 + 212 * scale),
      scale,
    }),
  );
};
