/*
 * Draws a question as a row of pills with an animation above them and a Continue button below. It
 * holds no state: the calling screen owns the chosen value, gets presses through a callback and
 * passes the new value back in. With no choices at all, the page offers to load them and hides
 * Continue, so a preselected value can't be saved unseen.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { MissingChoices } from '#/shell/onboarding/widgets/MissingChoices';
import { QuestionPage } from '#/shell/onboarding/widgets/QuestionPage';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

export interface Choice {
  /**
   * What the user reads; it is never compared, so two choices could share a label.
   */
  label: string;
  /**
   * Identifies the choice: it is the React key, is compared with the chosen value and is handed to
   * onChoose. It must be unique within the list.
   */
  value: string;
}

interface SingleChoicePageProps {
  title: string;
  description: string;
  /** Illustrates what is chosen. */
  animation: AnimationSource;
  /**
   * Empty means not loaded yet. The loader fills the store, and the observing screen then passes a
   * longer list.
   */
  choices: readonly Choice[];
  /**
   * Must equal the value of one of the choices for a pill to be marked.
   */
  chosen: string;
  onChoose: (value: string) => void;
  /** Drawn above the button. */
  note?: ReactNode;
  onContinue: () => void;
  /**
   * This and onBack aren't picked out by name in the component; they reach QuestionPage through
   * the rest props.
   */
  onSkip: () => void;
  onBack: () => void;
}

/** A question with a few short answers, of which one is always chosen. */
export const SingleChoicePage = observer(function SingleChoicePage({
  title,
  description,
  animation,
  choices,
  chosen,
  onChoose,
  note,
  onContinue,
  ...exits
}: SingleChoicePageProps) {
  // The animation is keyed by the chosen value, so another choice mounts a new one that plays from
  // its start.
  return (
    <QuestionPage {...exits} backgroundColor="neutral013">
      <SectionTitle
        title={title}
        titleNumberOfLines={2}
        description={description}
        containerStyle={{ marginVertical: 16, marginHorizontal: 32 }}
      />
      {choices.length === 0 ? (
        <MissingChoices load={rootStore.travelProfileStore.loadTravelProfileOptions} />
      ) : (
        <>
          <Box flex={1} marginBottom={32}>
            <Animation key={chosen} source={animation} autoPlay />
          </Box>
          <Row role="radiogroup" aria-label={title} gap={8} marginHorizontal={32} marginBottom={24}>
            {choices.map(({ label, value }) => (
              <ChoicePill
                key={value}
                label={label}
                isChosen={value === chosen}
                onPress={() => onChoose(value)}
              />
            ))}
          </Row>
          {note}
          <PrimaryButton
            text="Continue"
            clickAction={onContinue}
            containerStyle={{ marginHorizontal: 32, marginBottom: 24 }}
          />
        </>
      )}
    </QuestionPage>
  );
});

interface ChoicePillProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A radio to screen readers, within the radiogroup above. Pills share the width equally through
 * flex, and pressing the chosen one again just sends the same value.
 */
function ChoicePill({ label, isChosen, onPress }: ChoicePillProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      flex={1}
      alignItems="center"
      justifyContent="center"
      minHeight={40}
      borderRadius={25}
      backgroundColor={isChosen ? 'primary001' : 'neutral001'}
      onPress={onPress}
    >
      <Text fontSize={13} textAlign="center" color={isChosen ? 'primary004' : 'neutral008'}>
        {label}
      </Text>
    </Touchable>
  );
}
