import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import type { Link } from '#/stores/records/Link';
import { LottieUri } from '#/ui/animations/LottieUri';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';

import { nameOfLink } from './nameOfLink';

/** All fields that aren't named here are style values. */
interface HighlightPart extends Omit<ViewStyle, 'width' | 'height' | 'filter'> {
  /** "IMAGE", "LOTTIE", or a widget by its type. */
  type: string;
  imageUrl?: string;
  lottieUrl?: string;
  /** The height on a screen 360 wide. It is scaled to the actual screen unless `width` is given. */
  height?: number;
  width?: number;
  /** The content of a widget. */
  data?: object;
}

/** All fields that aren't named here are style values of the whole card. */
export interface HighlightCardProps extends Link, Omit<ViewStyle, 'filter'> {
  /** The parts of the card from top to bottom. */
  data?: readonly HighlightPart[];
  activeOpacity?: number;
}

interface OwnProps {
  /** The card's position in the page. */
  index?: number;
  drawWidget: (part: HighlightPart, index: number) => ReactNode;
  onPictureError?: () => void;
}

/** The number of widgets at the top of the page whose pictures are loaded before all others. */
const SEEN_FIRST = 4;

/** Pictures, animations and widgets without a gap between them, as wide as the screen, under one link. */
export function HighlightCard({
  data,
  link,
  modalData,
  deepLink: _,
  activeOpacity = 0.9,
  index = 0,
  drawWidget,
  onPictureError,
  ...style
}: HighlightCardProps & OwnProps) {
  const { width: windowWidth } = useWindowSize();
  const isWordless = readRecords(data).every(({ type }) => type === 'IMAGE' || type === 'LOTTIE');

  function drawPart(part: HighlightPart, position: number) {
    const { type, imageUrl, lottieUrl, height: drawnHeight = 36, data: _data, ...partStyle } = part;
    const isScaled = part.height !== undefined && part.width === undefined;
    const height = isScaled ? (drawnHeight * windowWidth) / 360 : drawnHeight;
    if (type === 'LOTTIE') return <LottieUri uri={lottieUrl} style={{ ...partStyle, height }} />;
    if (type !== 'IMAGE') return drawWidget(part, position);

    const { image, thumbnail } = sizedPicture(imageUrl, { height });
    return (
      <ProgressiveImage
        thumbnailSource={thumbnail}
        source={image}
        priority={index < SEEN_FIRST ? 'high' : 'normal'}
        containerStyle={{ ...partStyle, height }}
        onError={onPictureError}
      />
    );
  }

  return (
    <Touchable
      role={link ? 'link' : 'none'}
      aria-label={link && isWordless ? nameOfLink({ link, modalData }) : undefined}
      activeOpacity={activeOpacity}
      disabled={!link}
      width={windowWidth}
      onPress={() => deepLinkRouter(link, modalData)}
      style={style}
    >
      <Each of={data}>{drawPart}</Each>
    </Touchable>
  );
}
