import { useRef } from 'react';
import type { FlatList } from 'react-native';

/** Props that keep a list at its end when it grows and when the keyboard takes room from it. */
export function useScrollToEnd<Item>() {
  const ref = useRef<FlatList<Item>>(null);
  const contentHeight = useRef(0);
  // The list's own `scrollToEnd` goes by the rows that it has measured, which a new one isn't yet.
  const scrollToEnd = () => ref.current?.scrollToOffset({ offset: contentHeight.current });

  function onContentSizeChange(_width: number, height: number) {
    contentHeight.current = height;
    scrollToEnd();
  }

  return { ref, onContentSizeChange, onLayout: scrollToEnd, onScrollToIndexFailed: scrollToEnd };
}
