import { readdir } from 'node:fs/promises';
import path from 'node:path';

import type { LottieDocument } from './lottie/format';

/** The animations of one family, by the name of their file. */
export type AnimationTable = Record<string, LottieDocument | Promise<LottieDocument>>;

export interface Animation {
  family: string;
  name: string;
  document: LottieDocument;
}

const folder = path.join(__dirname, 'animations');

export const loadAnimations = async (wanted: readonly string[] = []): Promise<Animation[]> => {
  const families = (await readdir(folder)).map((file) => path.parse(file).name).sort();
  const chosen = families.filter((family) => !wanted.length || wanted.includes(family));
  const loaded = await Promise.all(
    chosen.map(async (family) => {
      const { animations }: { animations: AnimationTable } = await import(path.join(folder, `${family}.ts`));
      return Promise.all(
        Object.entries(animations).map(async ([name, document]) => ({
          family,
          name,
          document: await document,
        })),
      );
    }),
  );
  return loaded.flat();
};
