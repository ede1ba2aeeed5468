import { useState } from 'react';
import { FlatList } from 'react-native';

import { readRecords } from '#/foundation/utils/readRecords';
import type { Resort } from '#/stores/records/Hotel';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Gallery } from '#/ui/common/gallery/Gallery';
import { Divider } from '#/ui/common/layout/Divider';
import { Image } from '#/ui/kit/Image';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

type Sport = NonNullable<Resort['waterSports']>[number];

export function WaterSports({ waterSports }: Pick<Resort, 'waterSports'>) {
  const [chosen, setChosen] = useState<Sport>();
  return (
    <Column gap={16}>
      <Text color="textMuted">You can book activities directly at the resort. Subject to availability.</Text>
      <Divider />
      <FlatList
        horizontal
        data={readRecords(waterSports)}
        keyExtractor={(_, index) => String(index)}
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -20 }}
        contentContainerStyle={{ gap: 12, paddingHorizontal: 20 }}
        renderItem={({ item }) => (
          <Touchable width={136} gap={8} onPress={() => setChosen(item)}>
            <Image source={{ image: item.images?.[0] }} height={104} borderRadius={8} />
            <Text variant="semiBold" color="textPrimary">
              {item.name}
            </Text>
          </Touchable>
        )}
      />
      <Gallery
        hideTriggerPoint
        visible={chosen !== undefined}
        images={chosen?.images}
        title={chosen?.name}
        setModalVisible={() => setChosen(undefined)}
      />
    </Column>
  );
}
