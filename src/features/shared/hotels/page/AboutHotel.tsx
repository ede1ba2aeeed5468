import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import { ReadMoreCard } from '#/ui/common/lists/ReadMoreCard';
import { Text } from '#/ui/primitives/Text';

const labels = { more: 'Read more', less: 'Read less' };
const LINES = 4;
const LINE_HEIGHT = 20;

/** The first four lines of a description in HTML, and the rest on request. */
export function AboutHotel({ description }: { description: string }) {
  const text = htmlToPlainText(description);
  const [isShort, setIsShort] = useState(false);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // In a browser the text has no height while another screen covers it.
    if (layout.height > 0) setIsShort(Math.floor(layout.height) <= (LINES - 1) * LINE_HEIGHT);
  }

  return (
    <ReadMoreCard
      data={text}
      defaultVisibleItemCount={isShort ? Infinity : LINES}
      labels={labels}
      showViewLess
    >
      {(_, isCollapsed) => (
        <Text
          numberOfLines={isCollapsed ? LINES : undefined}
          lineHeight={LINE_HEIGHT}
          color="textSecondary"
          onLayout={measure}
        >
          {text}
        </Text>
      )}
    </ReadMoreCard>
  );
}
