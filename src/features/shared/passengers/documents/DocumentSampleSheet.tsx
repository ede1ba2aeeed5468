import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { FormSheet, type SheetProps } from '#/features/shared/passengers/fields/FormSheet';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_allDocument,
  CONSTANT_pancardFront,
  CONSTANT_passportBack,
  CONSTANT_passportFront,
} from '#/ui/tokens/images';

const SAMPLES = [
  ['PassPORT FRONT SAMPLE', CONSTANT_passportFront],
  ['PassPORT BACK SAMPLE', CONSTANT_passportBack],
  ['PanCARD SAMPLE', CONSTANT_pancardFront],
] as const;

export function DocumentSampleSheet(sheet: SheetProps) {
  return (
    <FormSheet height={600} {...sheet}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text variant="body" color="textPrimary">
          Make sure your photos aren’t blurry and the front of your identity card clearly shows your face and
          details.
        </Text>
        <SmartImage source={CONSTANT_allDocument} resizeMode="contain" style={styles.overview} />
        <Heading text="FORMAT" />
        <Text color="textPrimary">Pdf, jpg or png</Text>
        <Heading text="File size" />
        <Text color="textPrimary">File size to be less than 5 mb</Text>
        {SAMPLES.map(([heading, picture]) => (
          <Fragment key={heading}>
            <Heading text={heading} />
            <SmartImage source={picture} resizeMode="contain" style={styles.sample} />
          </Fragment>
        ))}
      </ScrollView>
    </FormSheet>
  );
}

function Heading({ text }: { text: string }) {
  return (
    <Text role="heading" variant="captionStrong" marginTop={16} textTransform="uppercase" color="textMuted">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { gap: 6, padding: 16 },
  overview: { width: '100%', height: 190, marginTop: 12 },
  sample: { width: 328, maxWidth: '100%', height: 221 },
});
