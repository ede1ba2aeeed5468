import type { ScrollView, View } from 'react-native';

/** Both targets have this method, but React Native's types leave it out. */
type WithContent = ScrollView & { getInnerViewRef: () => View | null };

/**
 * Tells how far down in a scroll view a block starts. `onLayout` won't do: in a browser it doesn't fire for a block
 * that was only pushed down by one above it.
 */
export function measureTop(
  block: View | null | undefined,
  page: ScrollView | null,
  onTop: (top: number) => void,
) {
  const content = (page as WithContent | null)?.getInnerViewRef();
  if (content) block?.measureLayout(content, (_left, top) => onTop(top));
}
