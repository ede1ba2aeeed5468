/*
 * Shows one quiz question with an optional picture and its options as radio buttons. It holds no
 * state: a press reports a position through `onChoose`, and the parent answers by passing it back
 * as `chosen`. From then on the chosen option shows its verdict and further presses do nothing, so
 * an answer is final.
 */
import { StyleSheet } from 'react-native';

import type { QuizQuestion } from '#/stores/records/Game';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

interface QuestionBlockProps {
  question: QuizQuestion;
  /** The position of the chosen option, from 1. */
  chosen: number | undefined;
  /**
   * Called only while `chosen` is undefined, with a position counted from 1.
   */
  onChoose: (position: number) => void;
  /** The colours of the options. Only the chosen one shows whether it is right. */
  colors?: { plain: Color; right: Color; wrong: Color };
}

/**
 * The keys match the values of `verdict`, which picks the colour directly.
 */
const ON_GREEN = { plain: 'primary016', right: 'primary003', wrong: 'danger' } as const;

export function QuestionBlock({
  question: { question, options, answer, imageUrl },
  chosen,
  onChoose,
  colors = ON_GREEN,
}: QuestionBlockProps) {
  // Before a choice this is worked out too, but no option uses it, since none is chosen.
  const verdict = chosen === answer ? 'right' : 'wrong';

  return (
    <Column gap={12}>
      {imageUrl ? (
        <ProgressiveImage
          source={{ uri: getImgixUrl({ src: imageUrl }) }}
          priority="high"
          containerStyle={styles.picture}
        />
      ) : null}
      <Text variant="heading" marginVertical={8} textAlign="center" color="textInverse">
        {question}
      </Text>
      {options.map((option, index) => {
        // The index counts from 0 and `chosen` from 1: a `chosen` of 2 marks the option at index
        // 1.
        const isChosen = chosen === index + 1;
        // The verdict is also put into the label, because colour alone tells a screen reader
        // nothing. After a wrong choice the right option stays plain and is not given away.
        return (
          <Pressable
            key={index}
            role="radio"
            aria-checked={isChosen}
            aria-label={isChosen ? `${option}, ${verdict}` : option}
            flexDirection="row"
            alignItems="center"
            gap={12}
            padding={16}
            borderRadius={12}
            backgroundColor={colors[isChosen ? verdict : 'plain']}
            onPress={() => chosen === undefined && onChoose(index + 1)}
          >
            <Icon
              name={isChosen ? 'RadioButtonChecked' : 'RadioButtonUnchecked'}
              width={20}
              fill="textInverse"
            />
            <Text flex={1} fontSize={16} lineHeight={20} color="textInverse">
              {option}
            </Text>
          </Pressable>
        );
      })}
    </Column>
  );
}

/**
 * The picture is 324 wide and shrinks where its parent is narrower.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 324, maxWidth: '100%', height: 200, borderRadius: 8 },
});
