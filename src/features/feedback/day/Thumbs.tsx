/*
 * Draws a like and a dislike button side by side as one choice with three states: liked, disliked
 * or unanswered. The component holds no state of its own, so a press only calls onChange, and the
 * pictures change once the parent passes a new isLiked back.
 */
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { theme } from '#/ui/tokens/colors';
import { imageConstants } from '#/ui/tokens/imageConstants';

interface ThumbsProps {
  /** What is rated, for screen readers. */
  subject: string;
  isLiked?: boolean;
  /** Gets undefined when the chosen thumb is pressed again. */
  onChange: (isLiked?: boolean) => void;
}

const { primary005, grey006, danger } = theme.colors;
const { thumbsUpFill, thumbsUpOutline, thumbsDownFill, thumbsDownOutline } = imageConstants;

const thumbs = [
  { value: true, label: 'Like', filled: thumbsUpFill, outline: thumbsUpOutline, color: primary005 },
  { value: false, label: 'Dislike', filled: thumbsDownFill, outline: thumbsDownOutline, color: danger },
];

export function Thumbs({ subject, isLiked, onChange }: ThumbsProps) {
  return (
    <Row>
      {thumbs.map(({ value, label, filled, outline, color }) => {
        // The strict comparison keeps undefined apart from false: with isLiked undefined neither
        // thumb is chosen, while false fills the Dislike thumb, and pressing that one again
        // reports undefined.
        const isChosen = isLiked === value;
        return (
          <Touchable
            key={label}
            role="checkbox"
            aria-label={`${label} ${subject}`}
            aria-checked={isChosen}
            padding={7}
            onPress={() => onChange(isChosen ? undefined : value)}
          >
            <Picture
              source={isChosen ? filled : outline}
              contentFit="contain"
              accessibilityLabel=""
              tintColor={isChosen ? color : grey006}
              style={{ width: 30, height: 30 }}
            />
          </Touchable>
        );
      })}
    </Row>
  );
}
