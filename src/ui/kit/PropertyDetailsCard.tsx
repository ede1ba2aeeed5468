/*
 * Draws a room as a card: pictures, name, a few facts and a link to its amenities, followed by one
 * `RoomOption` per rate. With no rates it shows the room's own terms and inclusion blocks instead.
 * `useCardLook` resolves the look props once, and the resulting `parts` are handed down to the
 * children. One bottom sheet serves the whole card: the amenities link, the rates and the
 * inclusion blocks all go through `showList`, which stores a list and opens the sheet for
 * `RoomListPanel` to draw.
 */
import { useState } from 'react';

import { Gallery, type GalleryProps } from '#/ui/common/gallery/Gallery';
import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { propertyDetailsCard } from '#/ui/theme/propertyDetailsCard';

import { BottomSheet } from './BottomSheet';
import { InclusionBlocks } from './propertyDetailsCard/InclusionBlocks';
import { RoomListPanel, type RoomList } from './propertyDetailsCard/RoomListPanel';
import type { RoomInclusions, RoomOffer } from './propertyDetailsCard/RoomOffer';
import { RoomOption } from './propertyDetailsCard/RoomOption';
import { RoomTerms } from './propertyDetailsCard/RoomTerms';
import { ViewMore } from './propertyDetailsCard/ViewMore';
import { useCardLook, type PartLook } from './useCardLook';

export interface PropertyDetailsCardProps extends Omit<BoxProps, 'children'>, RoomInclusions {
  images?: readonly string[];
  /** The props of the pictures' slider, such as its height */
  imageProps?: Omit<GalleryProps, 'images'>;
  imageSectionProps?: PartLook;
  /** How many more pictures there are elsewhere */
  moreImages?: number;
  /**
   * Called by the badge with the number of further pictures, which is drawn only when `images` has
   * an entry and `moreImages` isn't 0.
   */
  viewGalleryMore?: () => void;

  /**
   * Also serves as the title of the gallery and is passed to each rate.
   */
  roomName?: string;
  roomNameProps?: PartLook;
  /** Three facts under the name */
  defaultAminities?: { area?: string; bed?: string; people?: string };
  /**
   * These texts don't appear on the card itself. A list that isn't empty adds a link, and the
   * sheet shows the texts.
   */
  aminities?: readonly string[];
  aminitiesProps?: PartLook;
  /**
   * The three inclusion looks aren't read by name in the component. They travel in the rest props
   * through `useCardLook`, and `InclusionBlocks` finds them with keys built from the kind of
   * inclusion.
   */
  specialInclusionProps?: PartLook;
  honeymoonInclusionProps?: PartLook;
  standardInclusionProps?: PartLook;

  /** The rates to choose from. Each has terms and inclusions of its own, which take the place of the room's. */
  roomDetails?: readonly RoomOffer[];
  /** A rate was chosen. */
  onPress?: (offer: RoomOffer) => void;
  priceSectionProps?: PartLook;
  leftSectionProps?: PartLook;
  ctaSectionProps?: PartLook;
  ctaProps?: PartLook;
}

/** A type of room of a hotel: the one that was chosen, or the rates at which it can be had. */
export function PropertyDetailsCard({
  images = [],
  imageProps,
  moreImages,
  viewGalleryMore,
  roomName,
  roomNameProps,
  defaultAminities = {},
  aminities = [],
  aminitiesProps,
  defaultInclusions,
  mealType,
  specialInclusions,
  specialInclusionsTitle,
  honeymoonInclusion,
  standardInclusion,
  roomDetails = [],
  onPress,
  ...props
}: PropertyDetailsCardProps) {
  // The theme has other names for two of the parts, so `roomNameProps` goes in as `resortProps`
  // and `aminitiesProps` as `amenitiesProps`. `imageProps` was taken out of the rest props
  // beforehand: it goes straight to the gallery, after the theme's values, and so wins over them.
  const { box, parts } = useCardLook(propertyDetailsCard, 'default', {
    ...props,
    resortProps: roomNameProps,
    amenitiesProps: aminitiesProps,
  });
  // Closing the sheet changes only `isListOpen`. The last list stays here, so the panel keeps its
  // content while the sheet slides away.
  const [list, setList] = useState<RoomList>({ texts: [] });
  const [isListOpen, setIsListOpen] = useState(false);

  function showList(chosen: RoomList) {
    setList(chosen);
    setIsListOpen(true);
  }

  // The default `{}` covers a missing object only; `null` would throw here.
  const { area, bed, people } = defaultAminities;
  // Shared by the facts and `RoomTerms`, so that their icons and labels look the same.
  const fact = { iconProps: parts.amenitiesIconProps, labelProps: parts.amenitiesTextProps };

  // `moreImages` is tested with a ternary because `0 && …` would leave a bare 0 to be rendered
  // outside a `Text`. Rates without an `identifier` fall back to their index as key, so they are
  // matched by place if the list changes. `position` counts from 1.
  return (
    <Column {...box} overflow="hidden">
      {images.length > 0 && (
        <Column {...parts.imageSectionProps}>
          <Gallery
            images={images}
            title={roomName}
            borderRadius={0}
            showArrow
            leftArrowProps={arrow}
            rightArrowProps={arrow}
            leftIconProps={chevron}
            rightIconProps={chevron}
            {...parts.imageProps}
            imageCountProps={parts.imageCountProps}
            {...imageProps}
          />
          {moreImages ? <MoreImages count={moreImages} onPress={viewGalleryMore} /> : null}
        </Column>
      )}
      <Column gap={12} paddingBottom={16} {...parts.detailsSectionProps}>
        <Text {...parts.resortProps}>{roomName}</Text>
        <Row columnGap={16} rowGap={8} {...parts.amenitiesProps} width="100%">
          {area ? <IconLabel {...fact} icon="Area" label={area} /> : null}
          {bed ? <IconLabel {...fact} icon="Bed" label={bed} /> : null}
          {people ? <IconLabel {...fact} icon="People" label={people} /> : null}
        </Row>
        {roomDetails.length === 0 && (
          <Row columnGap={16} rowGap={8} {...parts.amenitiesProps} width="100%">
            <RoomTerms {...fact} defaultInclusions={defaultInclusions} mealType={mealType} />
          </Row>
        )}
        {aminities.length > 0 && (
          <ViewMore
            text="View all amenities"
            textProps={parts.viewMoreTextProps}
            onPress={() => showList({ title: 'More Amenities', texts: aminities })}
          />
        )}
      </Column>
      {roomDetails.map((offer, index) => (
        <RoomOption
          key={offer.identifier ?? index}
          offer={offer}
          roomName={roomName}
          position={index + 1}
          looks={parts}
          onSelect={() => onPress?.(offer)}
          onViewMore={showList}
        />
      ))}
      {roomDetails.length === 0 && (
        <InclusionBlocks
          room={{ specialInclusions, specialInclusionsTitle, honeymoonInclusion, standardInclusion }}
          looks={parts}
          onViewMore={showList}
        />
      )}
      <BottomSheet
        visible={isListOpen}
        onClose={() => setIsListOpen(false)}
        height={600}
        animationType="slide"
        dragFromTopOnly
      >
        <RoomListPanel list={list} looks={parts} onClose={() => setIsListOpen(false)} />
      </BottomSheet>
    </Column>
  );
}

/**
 * Lies over the top right corner of the pictures. The text starts with a space because the row
 * sets no gap after the icon: a count of 7 reads " +7 more".
 */
function MoreImages({ count, onPress }: { count: number; onPress?: () => void }) {
  return (
    <Pressable
      position="absolute"
      top={10}
      right="4%"
      zIndex={2}
      flexDirection="row"
      alignItems="center"
      paddingHorizontal={10}
      paddingVertical={4}
      borderRadius={100}
      backgroundColor="neutral008"
      onPress={onPress}
    >
      <Icon name="Picture" width={12} fill="neutral001" />
      <Text fontSize={13} color="textInverse">{` +${count} more`}</Text>
    </Pressable>
  );
}

/**
 * Being outside the component, these objects stay the same from one render to the next. A radius
 * of 12 on a box of 24 by 24 gives a circle.
 */
const arrow = {
  top: '41%',
  width: 24,
  height: 24,
  borderRadius: 12,
  backgroundColor: 'neutral001',
} as const;
const chevron = { fill: 'rgb(20, 128, 153)' } as const;
