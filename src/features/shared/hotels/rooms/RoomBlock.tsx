import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { ChangeRoomButton } from './ChangeRoomButton';
import { RoomCard, type RoomCardProps } from './RoomCard';

interface RoomBlockProps extends RoomCardProps {
  index: number;
  roomCount: number;
  /** Who sleeps in the room, such as "2 Adults, 1 kid". */
  paxText?: string;
  alternateRoomCount: number;
  onChangeRoom: () => void;
}

/** One room of a stay: its heading, its card and the way to its alternatives. Other props are the card's. */
export function RoomBlock({
  index,
  roomCount,
  paxText,
  alternateRoomCount,
  onChangeRoom,
  ...card
}: RoomBlockProps) {
  const number = roomCount > 1 ? `#${index + 1}` : '';
  return (
    <Column gap={12} padding={16}>
      <Text role="heading" variant="heading" color="textPrimary">
        {['Room', number, paxText && '-'].filter(Boolean).join(' ')}
        {paxText ? <Text variant="body">{` ${paxText.toLowerCase()}`}</Text> : null}
      </Text>
      <WidgetBoundary data={card.room}>
        <RoomCard {...card} />
      </WidgetBoundary>
      <ChangeRoomButton
        alternateRoomCount={alternateRoomCount}
        roomCountText={number}
        onPress={onChangeRoom}
      />
    </Column>
  );
}
