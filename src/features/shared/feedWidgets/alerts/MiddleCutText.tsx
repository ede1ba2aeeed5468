import { useState, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { Text, type TextProps } from '#/ui/primitives/Text';

interface MiddleCutTextProps extends Omit<TextProps, 'children'> {
  /** Stands before the text and is never cut. */
  lead?: ReactNode;
  /** Give the component a new `key` with another text or width. */
  text: string;
  numberOfLines: number;
  lineHeight: number;
}

/**
 * A text that keeps its start and its end when it is too long. `ellipsizeMode="middle"` works for one line only on
 * Android and not at all in browsers, so the longest form that fits is found by bisection.
 */
export function MiddleCutText({ lead, text, numberOfLines, lineHeight, ...props }: MiddleCutTextProps) {
  const characters = [...text];
  const [cut, setCut] = useState<{ fitting: number; tooMany: number }>();
  const kept = cut ? Math.floor((cut.fitting + cut.tooMany) / 2) : characters.length;
  const isSearching = cut !== undefined && kept > cut.fitting;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    if (height === 0) return;
    if (height > (numberOfLines + 0.5) * lineHeight) setCut({ fitting: cut?.fitting ?? 0, tooMany: kept });
    else if (cut) setCut({ ...cut, fitting: kept });
  }

  const isMeasured = !cut || isSearching;
  return (
    <Text
      {...props}
      // Without a new key, a cut text as high as the one before would report no layout.
      key={kept}
      lineHeight={lineHeight}
      numberOfLines={isMeasured ? numberOfLines + 1 : numberOfLines}
      opacity={isSearching ? 0 : 1}
      onLayout={isMeasured ? measure : undefined}
    >
      {lead}
      {cut ? shorten(characters, kept) : text}
    </Text>
  );
}

function shorten(characters: string[], kept: number): string {
  const start = characters.slice(0, Math.ceil(kept / 2)).join('');
  const end = characters.slice(characters.length - Math.floor(kept / 2)).join('');
  return `${start.trimEnd()}…${end.trimStart()}`;
}
