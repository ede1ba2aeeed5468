import { StyleSheet } from 'react-native';

import { MessageInput } from '#/ui/common/forms/MessageInput';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_user_fallback } from '#/ui/tokens/images';

import { StarRating } from './StarRating';

interface AgentRatingCardProps {
  name: string;
  image: string;
  rating: number;
  review: string;
  isReviewMissing: boolean;
  onRate: (rating: number) => void;
  onReviewChange: (review: string) => void;
}

export function AgentRatingCard({
  name,
  image,
  rating,
  review,
  isReviewMissing,
  onRate,
  onReviewChange,
}: AgentRatingCardProps) {
  return (
    <Box overflow="hidden" borderWidth={1} borderRadius={12} borderColor="grey023" backgroundColor="surface">
      <Column alignItems="center" gap={16} paddingVertical={24} paddingHorizontal={16}>
        <SmartImage
          source={image ? { uri: image } : CONSTANT_user_fallback}
          fallbackSource={CONSTANT_user_fallback}
          accessibilityLabel=""
          style={styles.picture}
        />
        <Text variant="heading" color="grey017">
          {name || 'Quilmora'}
        </Text>
        <StarRating rating={rating} clickAction={onRate} />
        <MessageInput
          blurOnSubmit
          text={review}
          textPlaceholder="Write review"
          containerStyle={styles.field}
          inputStyle={[styles.review, isReviewMissing && styles.missing]}
          onChangeText={onReviewChange}
        />
      </Column>
      <Text
        variant="small"
        paddingVertical={12}
        paddingHorizontal={16}
        color="grey019"
        backgroundColor="grey023"
      >
        <Text variant="smallStrong">Note:</Text> You will be asked to rate your experience in each steps in
        your journey
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  picture: { width: 70, height: 70, borderRadius: 35 },
  field: { alignSelf: 'stretch', marginTop: 8 },
  review: { height: 112, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: theme.colors.grey018 },
  missing: { borderColor: theme.colors.danger },
});
