/*
 * Shows the numbered terms and, from the footer's button, opens a sheet where a video is recorded
 * or picked. The chosen file comes back to `preview`, which closes the sheet and hands the file to
 * the preview screen as a route parameter. Nothing is uploaded here: pressing the button stands
 * for acceptance and only opens the sheet.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { SCREEN_TESTIMONIAL_UPLOAD_PREVIEW } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Header } from '#/ui/common/headers/Header';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import type { TestimonialVideoFile } from './TestimonialVideoFile';
import { VideoSourceSheet } from './VideoSourceSheet';

/**
 * Each text is also the React key of its line, so no two may be equal. The numbers come from the
 * order, the first being 1.
 */
const terms = [
  'Video or images shared are property of Quilmora',
  'QLM has the right to use it in any of the marketing materials',
  'At any point in time if you (customer) wants to remove please communicate through email ',
  'Please avoid uploading objectionable, private content, religious content',
  'All the uploaded content will be checked for Quality and Policy guidelines before publishing or using it in our mediums',
];

/** Lets the sheet and the camera begin to close before the preview opens. */
const PREVIEW_DELAY = 100;

export function TestimonialTermsAndConditionScreen({ navigation }: ScreenProps) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  // Serves both sources, the camera and the gallery. The sheet is closed first because this screen
  // stays mounted below the preview, and would still show it open on the way back.
  function preview(file: TestimonialVideoFile) {
    setIsSheetOpen(false);
    setTimeout(() => navigation.navigate(SCREEN_TESTIMONIAL_UPLOAD_PREVIEW, { file }), PREVIEW_DELAY);
  }

  const footer = (
    <Column gap={12} paddingVertical={16}>
      <Text variant="small" textAlign="center" color="textMuted">
        By clicking on the upload button I accept the T&C
      </Text>
      <GradientButton text="Upload video" width="90%" onPress={() => setIsSheetOpen(true)} />
    </Column>
  );

  return (
    <Screen header={<Header title="Terms and conditions" />} footer={footer}>
      <ScrollView contentContainerStyle={{ gap: 16, padding: 20 }}>
        {terms.map((term, index) => (
          <Text key={term} variant="body" color="textPrimary">{`${index + 1}. ${term}`}</Text>
        ))}
      </ScrollView>
      <VideoSourceSheet visible={isSheetOpen} onChoose={preview} onClose={() => setIsSheetOpen(false)} />
    </Screen>
  );
}
