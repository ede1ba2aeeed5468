import { useState } from 'react';

import { SmartImage } from '#/ui/common/images/SmartImage';

/** A picture of an HTML text, as wide as the text. Its shape is known once it has come, if not from the markup. */
export function HtmlPicture({ attributes }: { attributes: Readonly<Record<string, string>> }) {
  const { src, alt, width, height } = attributes;
  const [shape, setShape] = useState(Number(width) / Number(height) || 3 / 2);
  return (
    <SmartImage
      source={{ uri: src }}
      accessibilityLabel={alt}
      style={{ width: '100%', aspectRatio: shape, marginVertical: 8 }}
      onLoad={({ source }) => setShape(source.width / source.height)}
    />
  );
}
