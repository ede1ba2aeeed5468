/*
 * Draws one feedback option as a pill that opens into a text field while its review is being
 * written. The row keeps no words itself: review decides whether it looks selected, isWriting
 * whether the field and the Done button are there, and changes go to the parent through the
 * callbacks. The field asks for the focus shortly after it appears and treats the keyboard's done
 * key like the Done button.
 */
import { useEffect, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';

interface FeedbackOptionRowProps {
  label: string;
  /** Undefined while the option isn't selected. */
  review?: string;
  isWriting: boolean;
  onStart: () => void;
  onWrite: (review: string) => void;
  onDone: () => void;
  onRemove: () => void;
}

/**
 * The prompt also uses this height for the gaps that it keeps for options still to appear, so rows
 * don't jump when one does.
 */
export const OPTION_HEIGHT = 48;

const ACCENT = 'primary003';
/**
 * Shared by the empty ring and the remove button. Both stand 12 from the label, so the label keeps
 * its place when the option gets selected.
 */
const circle = {
  alignItems: 'center',
  justifyContent: 'center',
  width: 26,
  height: 26,
  borderRadius: 13,
} as const;

export function FeedbackOptionRow({
  label,
  review,
  isWriting,
  onStart,
  onWrite,
  onDone,
  onRemove,
}: FeedbackOptionRowProps) {
  // Compared with undefined because an empty review still counts as selected: with '' the row
  // keeps its filled color and its remove button.
  const isSelected = review !== undefined;
  // While writing, only the top is rounded, since the field joins on below with matching bottom
  // corners of 12. Otherwise half the height, 24, makes a pill.
  const corners = isWriting
    ? { borderTopLeftRadius: 12, borderTopRightRadius: 12 }
    : { borderRadius: OPTION_HEIGHT / 2 };

  return (
    <Box>
      <Row
        alignItems="center"
        paddingLeft={12}
        backgroundColor={isSelected ? ACCENT : 'brandTint'}
        {...corners}
      >
        {isSelected && (
          <Touchable
            aria-label={`Remove ${label}`}
            {...circle}
            marginRight={12}
            backgroundColor="surface"
            onPress={onRemove}
          >
            <FontIcon name={CONSTANT_checkIcon} size={14} color={theme.colors[ACCENT]} />
          </Touchable>
        )}
        <Touchable
          disabled={isWriting}
          flex={1}
          flexDirection="row"
          alignItems="center"
          gap={12}
          minHeight={OPTION_HEIGHT}
          paddingRight={16}
          onPress={onStart}
        >
          {!isSelected && <Box {...circle} borderWidth={1} borderColor={ACCENT} />}
          <Text variant="subheading" numberOfLines={1} color={isSelected ? 'textInverse' : ACCENT}>
            {label}
          </Text>
        </Touchable>
        {isWriting && (
          <Touchable justifyContent="center" height={OPTION_HEIGHT} paddingHorizontal={16} onPress={onDone}>
            <Text variant="subheading" color="textInverse">
              Done
            </Text>
          </Touchable>
        )}
      </Row>
      {isWriting && <ReviewField review={review} onWrite={onWrite} onDone={onDone} />}
    </Box>
  );
}

/** Lets the panel settle before the keyboard moves it again. */
const FOCUS_DELAY = 500;

function ReviewField({
  review,
  onWrite,
  onDone,
}: Pick<FeedbackOptionRowProps, 'review' | 'onWrite' | 'onDone'>) {
  const field = useRef<NativeTextInput>(null);
  // The field is mounted anew for each writing, so running once per mount is enough. The cleanup
  // drops the timer when the writing ends within the delay.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <TextInput
      ref={field}
      multiline
      blurOnSubmit
      returnKeyType="done"
      placeholder="Tell us more..."
      value={review}
      height={104}
      padding={12}
      borderWidth={1}
      borderTopWidth={0}
      borderColor="outline"
      borderBottomLeftRadius={12}
      borderBottomRightRadius={12}
      textAlignVertical="top"
      fontSize={17}
      lineHeight={24}
      onChangeText={onWrite}
      onSubmitEditing={onDone}
    />
  );
}
