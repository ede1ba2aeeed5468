/*
 * Shows the panel where the user picks options of a positive or negative answer and writes a
 * review for them. The mode and the gradually appearing options come from the feedback store, the
 * words and the option in focus from usePromptReviews. Submitting and leaving both end in close(),
 * which finishes the writing before it goes back. They differ in the check before that: submit()
 * refuses to go on without reviews, while leave() asks for confirmation when there are some.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_feedbackPromptText as texts } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { FeedbackOptionRow, OPTION_HEIGHT } from './FeedbackOptionRow';
import { FeedbackTitleIllustration } from './FeedbackTitleIllustration';
import { usePromptReviews } from './usePromptReviews';

/** Asks what went well or wrong, after a button of the feedback footer. */
export const FeedbackPromptScreen = observer(function FeedbackPromptScreen({
  navigation,
  route,
}: ScreenProps<'FeedbackPrompt'>) {
  const { isFeedbackPositive: isPositive, animatedFeedbackOptions } = rootStore.feedbackPrompt;
  const { items, isAnimationComplete } = animatedFeedbackOptions;
  const { reviews, hasReviews, focusedOption, ...writing } = usePromptReviews(route.params?.identifier ?? '');
  const { bottom } = useEdgeInsets();

  function close() {
    writing.finish();
    // Goes back only while this screen is in front, so a call that comes when it has been left or
    // covered doesn't navigate.
    if (navigation.isFocused()) navigation.goBack();
  }

  function submit() {
    // Keeps the panel open with a hint. The button can be pressed in this state, as it also
    // appears without reviews once the options are all in.
    if (!hasReviews) return toastBottom(texts.requestFeedback);
    const { event, click } = analyticsEvents.TripFeed;
    recordEvent(event, { click: click.submitFeedback });
    close();
  }

  function leave() {
    // With nothing written there is nothing to confirm. Otherwise one button of the dialog runs
    // close() and the other leaves the panel and its words as they are.
    if (!hasReviews) return close();
    showAlert(
      texts.returnConfirmationTitle,
      isPositive ? texts.returnConfirmationPostiveInfo : texts.returnConfirmationNegativeInfo,
      [
        { text: texts.returnCta, onPress: close },
        { text: texts.cancelReturnCta, style: 'cancel' },
      ],
      { cancelable: false },
    );
  }
  // Back asks the same question as the backdrop, but doesn't end the writing first: with an option
  // in focus the backdrop needs one press for that and another to leave.
  useBackButton(true, leave);

  // The feed shows through the backdrop, and darkens itself while the panel is open.
  const backdrop = (
    <Pressable
      role="button"
      aria-label="Close"
      style={styles.backdrop}
      onPress={focusedOption ? writing.stopWriting : leave}
    />
  );

  // The first item holds the positive answer and the second the negative one, in line with the
  // order of the footer's buttons.
  const answer = items?.[isPositive ? 0 : 1];
  // Without options to show, the backdrop alone still gives a way to close the screen.
  if (!answer) return backdrop;
  // While one option is being written the others are left out: with ACTIVITY_1 in focus only its
  // row remains, and the full list returns when the writing stops.
  const options = answer.options.filter(({ identifier }) => !focusedOption || identifier === focusedOption);
  const defaultDesc = isPositive ? texts.defaultPositiveFeedbackDesc : texts.defaultNegativeFeedbackDesc;

  return (
    <Screen backgroundColor="transparent" edges={['top']} avoidKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {backdrop}
        <FeedbackTitleIllustration isPositive={isPositive} />
        <Column
          flexGrow={1}
          gap={8}
          paddingHorizontal={16}
          paddingBottom={16 + bottom}
          backgroundColor="surface"
        >
          <Text
            role="heading"
            variant="title"
            fontSize={50}
            lineHeight={60}
            textAlign="center"
            color="textPrimary"
          >
            {answer.title}
          </Text>
          <Text variant="body" marginBottom={16} textAlign="center" color="textMuted">
            {answer.desc || defaultDesc}
          </Text>
          {options.map(({ identifier, text, isVisible }) =>
            isVisible ? (
              <FeedbackOptionRow
                key={identifier}
                label={text}
                review={reviews[identifier]}
                isWriting={identifier === focusedOption}
                onStart={() => writing.startWriting(identifier)}
                onWrite={(review) => writing.write(identifier, review)}
                onDone={writing.stopWriting}
                onRemove={() => writing.remove(identifier)}
              />
            ) : (
              <Box key={identifier} height={OPTION_HEIGHT} />
            ),
          )}
          <Box alignSelf="center" height={40} marginTop={8}>
            {!focusedOption && (hasReviews || isAnimationComplete) && (
              <Touchable flex={1} justifyContent="center" paddingHorizontal={32} onPress={submit}>
                <Text variant="heading" color={hasReviews ? 'primary003' : 'textDisabled'}>
                  SUBMIT
                </Text>
              </Touchable>
            )}
          </Box>
        </Column>
      </ScrollView>
    </Screen>
  );
});

/**
 * Growing lets short content fill the screen, with the backdrop taking part of the spare height.
 * When the options need all of it, the minimum still leaves a strip of 16 to press.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 }, backdrop: { flexGrow: 1, minHeight: 16 } });
