/*
 * Collects a short written review for a positive or negative answer. The parent owns visibility
 * and the request, while the text lives here and outlasts a failed attempt. Done checks that
 * something was written, then sends it through useSubmit; an empty field shakes and brings up a
 * toast instead. Attempts to dismiss the modal are answered with that same toast.
 */
import { useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';

import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_feedBackCollectionToastText } from '#/foundation/constants/uiTexts';
import { toastBottom } from '#/foundation/utils/toasts';
import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { ZoomModal } from '#/ui/common/modals/ZoomModal';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import {
  CONSTANT_black1,
  CONSTANT_secondColor,
  CONSTANT_white,
  CONSTANT_whiteAlpha,
} from '#/ui/tokens/colors';

import { thumbs } from './thumbs';

interface FeedbackModalProps {
  isVisible: boolean;
  isNegative: boolean;
  title: string;
  /** Closes the modal. Resolves to whether the back end has taken the review; otherwise its words are kept. */
  submit: (review: string) => Promise<boolean>;
}

const askForText = () => toastBottom(CONSTANT_feedBackCollectionToastText.message);

/** Asks for a few words about an answer. Only an answer from the back end closes it. */
export function FeedbackModal({ isVisible, isNegative, title, submit }: FeedbackModalProps) {
  // Leaves 24 on either side: a window 360 wide gives a panel of 312. The round badge, 48 wide,
  // then starts at 312 / 2 - 24 = 132, which centres it.
  const width = useWindowSize().width - 48;
  const [review, setReview] = useState('');
  // Set by a refused Done, so the empty field is not marked as missing before the first try.
  const [isAttempted, setIsAttempted] = useState(false);
  // The initialiser function runs on the first render alone, so one animated value serves the
  // whole life of the component.
  const [shaking] = useState(() => new Animated.Value(0));
  const thumb = isNegative ? thumbs.down : thumbs.up;

  // The text is cleared after submit resolves to true. On false it stays in state, so that the
  // traveller can send it again without retyping.
  const [send, isSending] = useSubmit(async () => {
    const isTaken = await submit(review);
    setIsAttempted(false);
    if (isTaken) setReview('');
  });

  const finish = () => {
    // Text made of spaces counts as empty. The trim is for this test; what gets sent is the text
    // as typed.
    if (review.trim()) return void send();
    setIsAttempted(true);
    shake(shaking);
    askForText();
  };

  // Closing is refused in any case. During a request the toast is left out, because the text has
  // already been given.
  const refuseToClose = () => {
    if (!isSending) askForText();
  };

  // The pressable that fills the screen comes before the panel, so the panel lies above it and a
  // press on the panel does not count as a press outside.
  return (
    <ZoomModal isVisible={isVisible} onClose={refuseToClose}>
      <KeyboardAvoidingView style={styles.place}>
        <Pressable
          role="none"
          accessible={false}
          tabIndex={-1}
          position="absolute"
          inset={0}
          onPress={() => {
            // A press outside the panel still serves to put the keyboard away, although the modal
            // stays open.
            Keyboard.dismiss();
            refuseToClose();
          }}
        />
        <Box width={width} borderRadius={5} overflow="hidden" backgroundColor={CONSTANT_black1}>
          <Box height={64} paddingTop={14} paddingHorizontal={16} backgroundColor={CONSTANT_secondColor}>
            <Text
              role="heading"
              fontSize={15}
              lineHeight={18}
              numberOfLines={1}
              textAlign="center"
              color={CONSTANT_black1}
            >
              {title}
            </Text>
          </Box>
          <Box alignItems="center" gap={16} paddingTop={33} paddingHorizontal={16} paddingBottom={16}>
            <Text variant="semiBold" fontSize={15} lineHeight={18} color="textInverse">
              {isNegative ? 'Oops! What went wrong?' : 'Nice! Tell us more...'}
            </Text>
            <Animated.View style={[styles.field, { transform: [{ translateX: shaking }] }]}>
              <TextInput
                multiline
                aria-label="Your feedback"
                placeholder={isNegative ? 'Had issues with...' : 'The day was a blast because...'}
                placeholderTextColor="textDisabled"
                value={review}
                onChangeText={setReview}
                style={[styles.input, isAttempted && !review && styles.missing]}
              />
            </Animated.View>
            <ActionButton
              text="Done"
              textColor={CONSTANT_black1}
              color={CONSTANT_white}
              disabled={isSending}
              action={finish}
              containerStyle={{ width: '100%' }}
            />
          </Box>
          <Box
            position="absolute"
            top={40}
            left={width / 2 - 24}
            alignItems="center"
            justifyContent="center"
            width={48}
            height={48}
            borderRadius={24}
            backgroundColor="surface"
          >
            <FontIcon name={thumb.icon} size={22} color={thumb.color} />
          </Box>
        </Box>
      </KeyboardAvoidingView>
    </ZoomModal>
  );
}

/**
 * Swings the field sideways by shrinking distances, in eight steps of 100 ms, so 800 ms in all.
 * The last target must be 0, or the field would come to rest out of place.
 */
function shake(value: Animated.Value) {
  const turns = [10, -10, 8, -8, 5, -5, 2, 0];
  Animated.sequence(
    turns.map((toValue) =>
      Animated.timing(value, { toValue, duration: 100, useNativeDriver: hasNativeAnimation }),
    ),
  ).start();
}

/**
 * The input has a transparent border from the start, so marking it as missing changes a colour and
 * does not shift the layout.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  field: { alignSelf: 'stretch' },
  input: {
    height: 96,
    padding: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 4,
    textAlignVertical: 'top',
    color: CONSTANT_white,
    backgroundColor: CONSTANT_whiteAlpha(0.1),
  },
  missing: { borderColor: thumbs.down.color },
});
