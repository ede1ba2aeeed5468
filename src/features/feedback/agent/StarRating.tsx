import type { StyleProp, ViewStyle } from 'react-native';

import { countOf } from '#/foundation/utils/countOf';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_starActive } from '#/ui/tokens/glyphNames';

import { StarOutlineIcon } from './StarOutlineIcon';

const { green010, neutral001 } = theme.colors;

interface StarRatingProps {
  rating?: number;
  numOfStars?: number;
  starSize?: number;
  activeColor?: string;
  clickAction?: (star: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks for a number of stars, or shows it. */
export function StarRating({
  rating = 1,
  numOfStars = 5,
  starSize = 30,
  activeColor = green010,
  clickAction = () => {},
  containerStyle,
}: StarRatingProps) {
  const stars = Array.from({ length: numOfStars }, (_, index) => index + 1);
  return (
    <Row role="radiogroup" aria-label="Rating" alignItems="center" style={containerStyle}>
      {stars.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-label={countOf(star, 'star')}
          aria-checked={star === Math.floor(rating)}
          paddingHorizontal={10}
          onPress={() => clickAction(star)}
        >
          {star <= rating ? (
            <FontIcon name={CONSTANT_starActive} size={starSize} color={activeColor} />
          ) : (
            <StarOutlineIcon fill={neutral001} />
          )}
        </Pressable>
      ))}
    </Row>
  );
}
