import { LayoutAnimation } from 'react-native';

import type { DayFeedbackOption } from '#/stores/records/DayFeedback';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { imageConstants } from '#/ui/tokens/imageConstants';

import { CommentBox } from './CommentBox';
import type { DayAnswerProps } from './DayAnswer';
import { Thumbs } from './Thumbs';

const unfolding = LayoutAnimation.create(100, 'easeInEaseOut', 'opacity');

/** Opens its comment box once a thumb is chosen. */
export function ActivityFeedbackRow({
  activity,
  ...props
}: DayAnswerProps & { activity: DayFeedbackOption }) {
  const { text, image, slotStart } = activity;
  const { answer, marksMissing, onChange } = props;
  const isOpen = answer.isLiked !== undefined;

  function choose(isLiked?: boolean) {
    LayoutAnimation.configureNext(unfolding);
    onChange({ ...answer, isLiked });
  }

  return (
    <Column
      justifyContent="center"
      gap={12}
      minHeight={72}
      padding={12}
      borderWidth={1}
      borderRadius={12}
      borderColor={marksMissing && !isOpen ? 'danger' : 'surface'}
      backgroundColor="surface"
    >
      <Row alignItems="center" gap={12}>
        <SmartImage
          source={image ? { uri: image } : imageConstants.placeholderImage}
          fallbackSource={imageConstants.placeholderImage}
          accessibilityLabel=""
          style={{ width: 40, height: 40, borderRadius: 20 }}
        />
        <Column flex={1}>
          {slotStart ? (
            <Text variant="semiBold" color="textPrimary">
              {slotStart}
            </Text>
          ) : null}
          <Text numberOfLines={isOpen ? 4 : 2} color="textSecondary">
            {text}
          </Text>
        </Column>
        <Thumbs subject={text} isLiked={answer.isLiked} onChange={choose} />
      </Row>
      {isOpen && <CommentBox {...props} autoFocus aria-label={`Comment on ${text}`} height={116} />}
    </Column>
  );
}
