import { useState } from 'react';

import { SmartImage } from '#/ui/common/images/SmartImage';

const MAX_WIDTH = 192;

/** As wide as the picture, up to a limit. */
export function PlacePhoto({ imageUrl }: { imageUrl: string }) {
  const [width, setWidth] = useState<number>();
  return (
    <SmartImage
      source={{ uri: imageUrl }}
      // Android loads no picture into a view without a size, so it waits unseen.
      style={[{ width: width ?? MAX_WIDTH, height: 160 }, !width && { position: 'absolute', opacity: 0 }]}
      onLoad={({ source }) => setWidth(Math.min(source.width, MAX_WIDTH))}
    />
  );
}
