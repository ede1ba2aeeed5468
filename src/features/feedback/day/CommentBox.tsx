import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';

import type { DayAnswerProps } from './DayAnswer';

/** Other props are those of the text input. */
export function CommentBox({
  answer,
  marksMissing,
  onChange,
  ...props
}: DayAnswerProps & Omit<TextInputProps, 'onChange'>) {
  return (
    <TextInput
      multiline
      blurOnSubmit
      returnKeyType="done"
      placeholder="Let us know your interests..."
      value={answer.comment}
      padding={12}
      borderWidth={1}
      borderRadius={8}
      borderColor={marksMissing && !answer.comment.trim() ? 'danger' : 'outline'}
      textAlignVertical="top"
      fontSize={15}
      backgroundColor="surface"
      onChangeText={(comment) => onChange({ ...answer, comment })}
      {...props}
    />
  );
}
