/*
 * Asks for a reason before a stored document is replaced, either from a set of preset choices or
 * as free text. Both ways end in the same select function, which hands the reason to the caller
 * and then closes the sheet. Choosing the entry for other reasons doesn't report anything yet; it
 * swaps the choices for the text box.
 */
import { useState } from 'react';

import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Column } from '#/ui/primitives/Column';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

/** The reason that asks for the traveller's own words. */
export const OTHER_REASONS = 'Other Reasons';

/**
 * The parent owns visibility: the sheet asks to be closed through onClose and keeps no open state
 * of its own.
 */
interface ReUploadReasonSheetProps {
  visible: boolean;
  /** Without reasons to choose from, the sheet asks for the traveller's own words at once. */
  reasons?: readonly string[];
  onSelect: (reason: string) => void;
  onClose: () => void;
}

/** Asks why a document that the back end has is to be replaced. */
export function ReUploadReasonSheet({ visible, reasons = [], onSelect, onClose }: ReUploadReasonSheetProps) {
  // Reports before closing, so the caller has the reason by the time its onClose runs.
  function select(reason: string) {
    onSelect(reason);
    onClose();
  }

  return (
    <BottomSheet visible={visible} height={280} dragFromTopOnly onClose={onClose}>
      <Column flex={1} gap={16} paddingHorizontal={16} paddingBottom={16}>
        <Text role="heading" variant="heading" color="textPrimary">
          Reason for re-upload
        </Text>
        <ReasonChoice reasons={reasons} onSelect={select} />
      </Column>
    </BottomSheet>
  );
}

function ReasonChoice({
  reasons,
  onSelect,
}: Required<Pick<ReUploadReasonSheetProps, 'reasons' | 'onSelect'>>) {
  // The length is read on the first render only. An empty list starts with the text box; with
  // three reasons the buttons come first, two to a row at 48% each.
  const [isOther, setIsOther] = useState(reasons.length === 0);
  if (isOther) return <CommentBox onSubmit={onSelect} />;
  return (
    <Row flexWrap="wrap" justifyContent="space-between" rowGap={12}>
      {reasons.map((reason) => (
        <Pressable
          key={reason}
          justifyContent="center"
          width="48%"
          minHeight={48}
          padding={6}
          borderWidth={1}
          borderColor="outline"
          borderRadius={24}
          onPress={() => (reason === OTHER_REASONS ? setIsOther(true) : onSelect(reason))}
        >
          <Text textAlign="center" color="textPrimary">
            {reason}
          </Text>
        </Pressable>
      ))}
    </Row>
  );
}

function CommentBox({ onSubmit }: { onSubmit: (comment: string) => void }) {
  // Undefined until the first edit, which tells an untouched box from an edited one.
  const [comment, setComment] = useState<string>();
  const [wasSubmitted, setWasSubmitted] = useState(false);
  // The red border needs both a press on Submit and an untouched box, so it doesn't show up front
  // and goes away with the first edit.
  const isMissing = wasSubmitted && comment === undefined;

  function submit() {
    if (comment !== undefined) return onSubmit(comment.trim());
    setWasSubmitted(true);
    announceInvalidFields();
  }

  return (
    <>
      <TextInput
        aria-label="Your reason"
        aria-invalid={isMissing}
        multiline
        value={comment ?? ''}
        onChangeText={setComment}
        flex={1}
        padding={12}
        borderWidth={1}
        borderRadius={8}
        borderColor={isMissing ? 'danger' : 'outline'}
        textAlignVertical="top"
      />
      <GradientButton text="Submit" width="100%" onPress={submit} />
    </>
  );
}
