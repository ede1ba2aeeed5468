/*
 * Shows one list of texts in full, in a form chosen by whether the list has a kind. A list with a
 * kind goes to InclusionBlock inside a scroll view. One without a kind gets a header row with a
 * close button and its title, then one underlined row per text. RoomOption builds the kindless
 * form for its "View all Inclusions" link.
 */
import { FlatList, ScrollView } from 'react-native';

import type { PartLooks } from '#/ui/kit/useCardLook';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { propertyDetailsCard } from '#/ui/theme/propertyDetailsCard';

import { InclusionBlock, type Inclusions } from './InclusionBlocks';

/** Texts to be shown in full: amenities, or inclusions of any kind. */
export type RoomList = Omit<Inclusions, 'kind'> & Partial<Pick<Inclusions, 'kind'>>;

interface RoomListPanelProps {
  list: RoomList;
  looks: PartLooks<typeof propertyDetailsCard>;
  onClose: () => void;
}

export function RoomListPanel({ list: { kind, title, texts }, looks, onClose }: RoomListPanelProps) {
  // onClose plays no part in this branch: the close button belongs to the kindless form below.
  if (kind)
    return (
      <ScrollView>
        <InclusionBlock kind={kind} title={title} texts={texts} looks={looks} />
      </ScrollView>
    );

  return (
    <>
      <Row
        alignItems="center"
        gap={16}
        paddingHorizontal={16}
        paddingVertical={16}
        borderBottomWidth={1}
        borderColor="#EEEEEE"
      >
        <CloseButton iconProps={{ width: 18 }} onPress={onClose} />
        <Text role="heading" variant="semiBold" fontSize={16}>
          {title}
        </Text>
      </Row>
      <FlatList
        data={texts}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <Text
            marginHorizontal={16}
            paddingVertical={16}
            borderBottomWidth={1}
            borderColor="#EEEEEE"
            fontSize={15}
          >
            {item}
          </Text>
        )}
      />
    </>
  );
}
