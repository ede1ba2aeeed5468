import { readdir } from 'node:fs/promises';
import path from 'node:path';

import type { LottieDocument } from './lottie/format';
import { loadPathKit } from './lottie/outline';

/** The animations of one family, by the name of their file. */
export type AnimationTable = Record<string, () => LottieDocument | Promise<LottieDocument>>;

export interface Animation {
  family: string;
  name: string;
  document: LottieDocument;
}

const folder = path.join(__dirname, 'animations');

/** Players change what they are given, and would change twice what two layers share. */
const asInFile = (document: LottieDocument): LottieDocument => JSON.parse(JSON.stringify(document));

/** All animations, or only those that are wanted by their own name or that of their family. */
export const loadAnimations = async (wanted: readonly string[] = []): Promise<Animation[]> => {
  await loadPathKit();
  const families = (await readdir(folder)).map((file) => path.parse(file).name).sort();
  const loaded: Animation[] = [];
  for (const family of families) {
    const { animations }: { animations: AnimationTable } = await import(path.join(folder, `${family}.ts`));
    for (const [name, draw] of Object.entries(animations)) {
      if (!wanted.length || wanted.includes(family) || wanted.includes(name))
        loaded.push({ family, name, document: asInFile(await draw()) });
    }
  }
  return loaded;
};
