/*
 * Draws one rate of a room: a heading with the room's name and the option's number, then price,
 * terms and a button side by side, then the inclusion blocks. The offer decides what appears,
 * while looks supplies the styling of the parts. Nothing is stored here: choosing goes out through
 * onSelect, and a wish to read a whole list goes out through onViewMore with the list itself.
 */
import { PriceChange } from '#/ui/kit/PriceChange';
import type { PartLook, PartLooks } from '#/ui/kit/useCardLook';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { propertyDetailsCard } from '#/ui/theme/propertyDetailsCard';

import { InclusionBlocks } from './InclusionBlocks';
import type { RoomList } from './RoomListPanel';
import type { RoomOffer } from './RoomOffer';
import { RoomTerms } from './RoomTerms';
import { ViewMore } from './ViewMore';

interface RoomOptionProps {
  offer: RoomOffer;
  roomName?: string;
  /** Counted from 1 */
  position: number;
  looks: PartLooks<typeof propertyDetailsCard>;
  /**
   * Takes no offer, so the owner has to bind it to the right one for each option.
   */
  onSelect?: () => void;
  /**
   * Called here with a list that has no kind, and also handed to InclusionBlocks for the lists
   * shown there.
   */
  onViewMore: (list: RoomList) => void;
}

/** A rate of a room, to be chosen. */
export function RoomOption({ offer, roomName, position, looks, onSelect, onViewMore }: RoomOptionProps) {
  return (
    <Column gap={16} paddingTop={32} {...looks.priceSectionProps}>
      <Row alignItems="center">
        <Line />
        <Row
          justifyContent="center"
          maxWidth="80%"
          paddingHorizontal={12}
          paddingVertical={4}
          borderRadius={12}
          backgroundColor="neutral008"
        >
          <Text numberOfLines={1} variant="caption" color="textInverse">
            {roomName}
          </Text>
          <Text variant="captionStrong" flexShrink={0} color="textInverse">
            {`: Option ${position}`}
          </Text>
        </Row>
        <Line />
      </Row>
      <Row justifyContent="space-between" marginHorizontal={16} marginBottom={16}>
        <Column alignItems="flex-start" gap={8} {...looks.leftSectionProps}>
          <OptionPrice offer={offer} textProps={looks.priceTextProps} />
          <RoomTerms {...offer} iconProps={looks.amenitiesIconProps} labelProps={looks.inclusionTextProps} />
          {offer.inclusions?.length ? (
            <ViewMore
              text="View all Inclusions"
              textProps={looks.viewMoreTextProps}
              onPress={() => onViewMore({ title: 'More Inclusions', texts: offer.inclusions ?? [] })}
            />
          ) : null}
        </Column>
        <Column {...looks.ctaSectionProps}>
          <Choice offer={offer} position={position} looks={looks} onSelect={onSelect} />
        </Column>
      </Row>
      <InclusionBlocks room={offer} looks={looks} onViewMore={onViewMore} />
    </Column>
  );
}

/**
 * Two of these flank the heading. Growing from a basis of 0 they share the free width equally,
 * which keeps the label centred, and minWidth leaves a stub of each beside a long room name.
 */
function Line() {
  return <Box flexGrow={1} flexBasis={0} minWidth={8} height={1} backgroundColor="neutral012" />;
}

function OptionPrice({ offer, textProps }: { offer: RoomOffer; textProps?: PartLook }) {
  const { price, priceDiff, samePrice, priceIncreasedBy } = offer;
  // Without a difference (undefined, 0 or an empty text) the price stands alone in the themed
  // style, or nothing is shown if there is no price either. This comes before samePrice is looked
  // at, so an offer with samePrice but no priceDiff gets no "Same price" pill.
  if (!priceDiff) return price ? <Text {...textProps}>{price}</Text> : null;
  // When the price has gone up, both props of PriceChange carry priceDiff; otherwise just
  // decreasedBy does. So it is the presence of increasedBy that tells the two directions apart.
  return (
    <>
      {price ? (
        <Column>
          <Text variant="semiBold" fontSize={11} color="neutral004">
            TOTAL TRIP COST
          </Text>
          <Text variant="semiBold" fontSize={20} color="textPrimary">
            {price}
          </Text>
        </Column>
      ) : null}
      {samePrice ? (
        <Pill
          variant="round"
          paddingVertical={6}
          borderRadius={6}
          backgroundColor="primary001"
          text=" Same price "
          textProps={{ variant: 'semiBold', color: 'primary004' }}
        />
      ) : (
        <PriceChange increasedBy={priceIncreasedBy ? priceDiff : undefined} decreasedBy={priceDiff} />
      )}
    </>
  );
}

/**
 * The order of the checks matters: an offer that is both selected and sold out reads "Selected".
 * Neither of those two states can be pressed, so onSelect is reachable from the last form alone.
 */
function Choice({ offer, position, looks, onSelect }: Omit<RoomOptionProps, 'roomName' | 'onViewMore'>) {
  if (offer.isSelected)
    return (
      <Box {...centred} {...looks.activeCtaProps}>
        <Text {...looks.activeCtaTextProps}>Selected</Text>
      </Box>
    );
  if (offer.isSoldOut)
    return (
      <Box {...centred} {...looks.soldOutCtaProps}>
        <Text {...looks.soldOutCtaTextProps}>Sold Out</Text>
      </Box>
    );
  return (
    <Pressable aria-label={`Select option ${position}`} {...centred} {...looks.ctaProps} onPress={onSelect}>
      <Text {...looks.ctaTextProps}>Select</Text>
    </Pressable>
  );
}

/**
 * Declared below its use, which works because Choice reads it when rendering, after the module has
 * been evaluated. It is spread before the looks, so a theme can still override the centring.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
