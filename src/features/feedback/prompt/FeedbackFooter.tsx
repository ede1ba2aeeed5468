/*
 * Shows the current question about the trip as a floating bar with a button for each answer, and
 * opens the feedback prompt when one is pressed. FeedbackFooter decides from the store whether
 * there is something to ask, and QuestionBar draws it and slides it in on mount. A press goes to
 * openPrompt, which sets the mode in the store before it navigates, because the prompt reads the
 * mode from there and gets only the identifier through the route.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_FEEDBACK_PROMPT } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_thumbsDownIcon, CONSTANT_thumbsUpIcon } from '#/ui/tokens/glyphNames';

/**
 * The rounded ends and the distance of the slide are worked out from this too, so they follow when
 * it changes.
 */
const HEIGHT = 48;
/** Room for the tab bar. */
const BOTTOM = 64;

/** Floats over the trip feed while there is a question about the trip. */
export const FeedbackFooter = observer(function FeedbackFooter() {
  const { feedbackData, isFeedbackFooterActive, isFeedbackFooterVisible } = rootStore.feedbackPrompt;
  // Only the first record is asked about. With an empty list this is undefined and the footer
  // renders nothing.
  const [question] = feedbackData;
  const isWanted = isFeedbackFooterActive && isFeedbackFooterVisible && !rootStore.appState.isDrawerOpen;
  if (!isWanted || !question || hasEnded(question)) return null;

  return (
    <WidgetBoundary data={question}>
      <QuestionBar question={question} isSending={rootStore.feedbackPrompt.isFeedbackFooterDisabled} />
    </WidgetBoundary>
  );
});

/**
 * Both sides are milliseconds since 1970. A question is still open in the very millisecond of its
 * endTime, and an endTime of 0 has long passed.
 */
const hasEnded = ({ endTime }: DayFeedbackRecord) => Date.now() > endTime;

interface QuestionBarProps {
  question: DayFeedbackRecord;
  /**
   * Swaps the answer buttons for a spinner, so that no second answer can be given while one is on
   * its way.
   */
  isSending: boolean;
}

function QuestionBar({ question: { identifier, title, items }, isSending }: QuestionBarProps) {
  const bottom = BOTTOM + useEdgeInsets().bottom;
  // Starts the bar below its place by its own height plus its distance from the bottom, which is
  // just out of view: with an inset of 34 that is 64 + 34 + 48 = 146. State keeps the same
  // animated value over later renders.
  const [translateY] = useState(() => new Animated.Value(bottom + HEIGHT));
  useEffect(() => {
    const bounce = Animated.timing(translateY, {
      toValue: 0,
      duration: 1500,
      easing: Easing.elastic(1),
      useNativeDriver: hasNativeAnimation,
    });
    bounce.start();
    // Ends the animation when the bar goes away before the 1.5 seconds are over.
    return () => bounce.stop();
  }, [translateY]);

  return (
    <Animated.View style={[styles.bar, { bottom, transform: [{ translateY }] }]}>
      <Text variant="smallStrong" flex={1} numberOfLines={2} color="textInverse">
        {title}
      </Text>
      {isSending && (
        <ActivityIndicator aria-label="Sending" color={theme.colors.textInverse} style={styles.spinner} />
      )}
      {!isSending &&
        items.map((item, index) => {
          // An answer's meaning comes from its place and not from its title: index 0 is positive,
          // index 1 negative. The prompt picks its texts by the same places, so the order of items
          // matters.
          const isPositive = index % 2 === 0;
          return (
            <Touchable
              key={index}
              aria-label={item.title}
              flexDirection="row"
              alignItems="center"
              gap={4}
              height={32}
              paddingHorizontal={10}
              borderRadius={16}
              backgroundColor="surface"
              onPress={() => openPrompt(identifier, isPositive)}
            >
              <FontIcon
                name={isPositive ? CONSTANT_thumbsUpIcon : CONSTANT_thumbsDownIcon}
                size={14}
                color={isPositive ? theme.colors.primary003 : theme.colors.danger}
              />
              <Text variant="smallStrong" color="textPrimary">
                {item.title}
              </Text>
            </Touchable>
          );
        })}
    </Animated.View>
  );
}

function openPrompt(identifier: string, isPositive: boolean) {
  const { feedbackPrompt } = rootStore;
  const { event, click } = analyticsEvents.TripFeed;
  recordEvent(event, { click: isPositive ? click.positiveClick : click.negativeClick });
  // The store is prepared before navigating, so that the prompt finds the pressed answer's mode
  // and options on its first render.
  feedbackPrompt.feedbackPanelOpened();
  feedbackPrompt.animateFeedbackOptions();
  if (isPositive) feedbackPrompt.setPositiveFeedbackMode();
  else feedbackPrompt.setNegativeFeedbackMode();
  navigateTo(SCREEN_FEEDBACK_PROMPT, { identifier });
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 24,
    right: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: HEIGHT,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: HEIGHT / 2,
    backgroundColor: theme.colors.grey011,
  },
  spinner: { marginRight: 8 },
});
