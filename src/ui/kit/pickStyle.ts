import { styleNames } from '#/ui/primitives/styleNames';
import type { ViewStyleProps } from '#/ui/primitives/StyleProps';

/** The style values among the props of a card, such as its margins. */
export function pickStyle(props: object): ViewStyleProps {
  return Object.fromEntries(Object.entries(props).filter(([name]) => name in styleNames));
}
