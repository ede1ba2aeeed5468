import { Asset } from 'expo-asset';

/** expo-font keeps all fonts in one style sheet. Each that joins it takes the others from the page for a moment. */
export async function loadFont(family: string, file: number): Promise<void> {
  const face = await new FontFace(family, `url("${Asset.fromModule(file).uri}")`).load();
  // TypeScript's type for `document.fonts` lacks the method `add`.
  (document.fonts as unknown as Set<FontFace>).add(face);
}
