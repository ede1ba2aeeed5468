/*
 * Puts together the form of one passenger, with the fields first and the documents below. The
 * props are handed on whole to both parts, so they work on the same passenger and report changes
 * to the same caller.
 */
import { useState } from 'react';

import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { DocumentSampleSheet } from './documents/DocumentSampleSheet';
import { PassengerDocumentList } from './documents/PassengerDocumentList';
import { FormLink } from './fields/FormLink';
import { PassengerFields } from './fields/PassengerFields';
import type { PassengerFormProps } from './PassengerFormProps';

export function PassengerForm(form: PassengerFormProps) {
  // Kept here, so opening the samples for one passenger leaves the forms of the others as they
  // are.
  const [showsSamples, setShowsSamples] = useState(false);
  return (
    <Column gap={12}>
      <PassengerFields {...form} />
      <Row alignItems="center" justifyContent="space-between" marginTop={8}>
        <Text role="heading" variant="bodyStrong" color="textPrimary">
          Upload Documents
        </Text>
        <FormLink text="Document Format?" onPress={() => setShowsSamples(true)} />
      </Row>
      <PassengerDocumentList {...form} />
      <DocumentSampleSheet visible={showsSamples} onClose={() => setShowsSamples(false)} />
    </Column>
  );
}
