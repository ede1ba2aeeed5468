/*
 * Draws an itinerary card from optional pieces: picture, pills, title, facts, text, inclusions, a
 * price row and a strip of notes. A piece without data is left out. `useCardLook` takes the
 * variant and the remaining props and gives back `box` for the outer column and `parts` for the
 * pieces inside. The strip of notes lies outside the `PressableBox`, so the card's `onPress`
 * belongs to the content above it only.
 */
import type { ReactNode } from 'react';

import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Pill, type PillProps } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { VariantName } from '#/ui/primitives/useVariantProps';
import { speedboatTransfer } from '#/ui/theme/speedboatTransfer';

import type { BottomSheetProps } from './BottomSheet';
import { CardPicture } from './CardPicture';
import { DotSeparated } from './DotSeparated';
import { InclusionList, type Inclusion } from './InclusionList';
import { PressableBox } from './PressableBox';
import { PriceChange } from './PriceChange';
import { InfoStrip, type Info } from './speedboatTransfer/InfoStrip';
import { useCardLook, type PartLook } from './useCardLook';

export interface SpeedboatTransferProps extends Omit<BoxProps, 'children'> {
  variant?: VariantName<typeof speedboatTransfer>;
  onPress?: () => void;
  /**
   * Used both as the picture and as its thumbnail.
   */
  image?: string;
  imageProps?: PartLook;
  /** Small labels above the title */
  pills?: readonly PillProps[];
  pillProps?: PartLook;
  title?: string;
  titleProps?: PartLook;
  /** Short facts, with dots between them */
  textList?: readonly ReactNode[];
  text?: string;
  inclusion?: Inclusion;
  inclusionProps?: PartLook;
  /** Notes at the foot of the card, with a sheet that shows them in full */
  info?: Info;
  modalProps?: Partial<BottomSheetProps>;
  /** How often it has been booked, in words */
  bookings?: string;
  /** Shows how much dearer or cheaper it is. */
  priceDiff?: boolean;
  /**
   * This and `priceDecreasedBy` are read only while `priceDiff` is set; `PriceChange` gets both.
   */
  priceIncreasedBy?: string;
  priceDecreasedBy?: string;
  /**
   * Shows only while `priceDiff` is off, and only beside `bookings`, because the row is drawn for
   * one of those two. On its own it draws nothing.
   */
  samePrice?: boolean;
}

/** One item of an itinerary with its picture: a transfer, a hotel, an activity, or another one to choose instead. */
export function SpeedboatTransfer({
  variant,
  onPress,
  image,
  pills = [],
  title,
  textList = [],
  text,
  inclusion,
  info,
  modalProps,
  bookings,
  priceDiff,
  priceIncreasedBy,
  priceDecreasedBy,
  samePrice,
  ...props
}: SpeedboatTransferProps) {
  // `imageProps`, `pillProps`, `titleProps` and the other looks are deliberately not destructured
  // above: they have to stay in `props` to reach this hook.
  const { box, parts } = useCardLook(speedboatTransfer, variant, props);
  // `textProps` is meant for the text and not for the column around it, so it is split off before
  // the rest is spread there. The pills have a `textProps` of their own, which hides this one
  // inside their loop.
  const { textProps, ...content } = parts.contentProps ?? {};
  // A pill's own props win over `pillProps`. Its `textProps` are merged separately, since a plain
  // spread would let them replace the shared ones as a whole. In the price row the bookings text
  // is drawn even when empty: with "space-between" a lone price change would move to the left
  // edge.
  return (
    <Column width="100%" borderRadius={12} borderWidth={1} borderColor="divider" {...box}>
      <PressableBox onPress={onPress}>
        {image ? <CardPicture height={148} {...parts.imageProps} image={image} thumbnail={image} /> : null}
        <Column gap={8} padding={16} {...content}>
          {pills.length > 0 && (
            <Row flexWrap="wrap" gap={8}>
              {pills.map(({ textProps, ...pill }, index) => (
                <Pill
                  key={index}
                  variant="round"
                  paddingHorizontal={6}
                  paddingVertical={6}
                  borderRadius={8}
                  {...parts.pillProps}
                  {...pill}
                  textProps={{ ...parts.pillTextProps, ...textProps }}
                />
              ))}
            </Row>
          )}
          {title ? (
            <Text fontSize={17} lineHeight={21} fontWeight="600" {...parts.titleProps}>
              {title}
            </Text>
          ) : null}
          {textList.length > 0 && (
            <DotSeparated
              flexWrap="wrap"
              items={textList}
              textProps={parts.textListProps}
              dotProps={{ marginHorizontal: 6, backgroundColor: parts.textListSeparatorProps?.color }}
            />
          )}
          {text ? (
            <Text lineHeight={19} {...textProps}>
              {text}
            </Text>
          ) : null}
          {inclusion ? (
            <InclusionList
              inclusion={inclusion}
              iconSize={14}
              looks={parts}
              flexWrap="wrap"
              columnGap={16}
              rowGap={8}
              paddingTop={8}
            />
          ) : null}
        </Column>
        {priceDiff || bookings ? (
          <Row alignItems="center" justifyContent="space-between" gap={2} {...parts.priceProps}>
            <Text {...parts.leftSectionTextProps}>{bookings}</Text>
            {priceDiff ? (
              <PriceChange increasedBy={priceIncreasedBy} decreasedBy={priceDecreasedBy} looks={parts} />
            ) : samePrice ? (
              <Text variant="semiBold" fontSize={12} color="primary004">
                {' SAME PRICE '}
              </Text>
            ) : null}
          </Row>
        ) : null}
      </PressableBox>
      {info?.data ? <InfoStrip info={info} sheetProps={modalProps} looks={parts} /> : null}
    </Column>
  );
}
