import { ScrollView, StyleSheet } from 'react-native';

import type { PassengerFormProps } from '#/features/shared/passengers/PassengerFormProps';

import { PASSENGER_DOCUMENTS } from './documents';
import { PassengerDocumentTile } from './PassengerDocumentTile';

export function PassengerDocumentList({ place, passenger, onChange }: PassengerFormProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {PASSENGER_DOCUMENTS.map(({ field, fileText }) => (
        <PassengerDocumentTile
          key={field}
          fileText={fileText}
          place={place}
          files={passenger[field]}
          onChange={(files) => onChange({ [field]: files })}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 12 } });
