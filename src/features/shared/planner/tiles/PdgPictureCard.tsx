/*
 * Lays a picture and the caller's children side by side in a selectable tile. `selected`, the
 * press handlers and other touchable props pass straight through to `PdgTile`.
 */
import type { TouchableProps } from '#/ui/common/buttons/Touchable';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Column } from '#/ui/primitives/Column';

import { PdgTile } from './PdgTile';

/**
 * The width matches the 100 that the picture takes up in the card.
 */
const THUMBNAIL_SIZE = 'w=100&h=100&crop=fit';

interface PdgPictureCardProps extends TouchableProps {
  image?: string;
  /** Loads the picture only in the size in which the card shows it. */
  isCropped?: boolean;
  selected: boolean;
}

/** A picture with the children beside it. */
export function PdgPictureCard({ image, isCropped = false, children, ...props }: PdgPictureCardProps) {
  // The props are spread last, so a caller can override the height, margin and opacity set here.
  // The thumbnail asks for the small size whether or not `isCropped` is set.
  return (
    <PdgTile flexDirection="row" height={102} marginBottom={12} activeOpacity={1} {...props}>
      <ProgressiveImage
        source={{ uri: getImgixUrl({ src: image, imgFactor: isCropped ? THUMBNAIL_SIZE : '' }) }}
        thumbnailSource={{ uri: getImgixUrl({ src: image, imgFactor: THUMBNAIL_SIZE, DPR: 0.001 }) }}
        priority="high"
        resizeMode="cover"
        containerStyle={{ width: 100, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 }}
      />
      <Column flex={1} justifyContent="center" gap={4} paddingHorizontal={12}>
        {children}
      </Column>
    </PdgTile>
  );
}
