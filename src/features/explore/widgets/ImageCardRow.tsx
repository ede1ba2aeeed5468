import { BigImageCard } from '#/features/shared/feedWidgets/BigImageCard';
import { CardStrip } from '#/features/shared/packageCards/CardStrip';
import type { Link } from '#/stores/records/Link';

import { nameOfLink } from './nameOfLink';

interface ImageItem extends Link {
  /** The picture's URL. The card has no text beside it. */
  image: string;
  width?: number;
  height?: number;
}

export interface ImageCardRowProps {
  items?: readonly ImageItem[];
  /** Makes the cards smaller, as for destinations. */
  destinationCard?: boolean;
  widgetName?: string;
}

/** Large pictures that lead somewhere. */
export function ImageCardRow({ items, destinationCard = false, widgetName }: ImageCardRowProps) {
  const [cardWidth, cardHeight] = destinationCard ? [156, 212] : [260, 300];
  return (
    <CardStrip of={items} cardWidth={cardWidth}>
      {({ image, link, modalData, width = cardWidth, height = cardHeight }) => (
        <BigImageCard
          title=""
          label={nameOfLink({ link, modalData })}
          image={{ uri: image }}
          noGradient={Boolean(image)}
          link={link}
          modalData={modalData}
          width={width}
          height={height}
          widgetName={widgetName}
          containerStyle={card}
        />
      )}
    </CardStrip>
  );
}

const card = { marginHorizontal: 0, borderRadius: 8 };
