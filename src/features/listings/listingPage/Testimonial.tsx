/*
 * Shows some reviews on the page and the full list in a modal over it. One piece of state opens
 * and closes the modal, and both places draw a review in the same way. In the modal each review
 * has its own boundary, meant to keep a faulty record from taking the whole list with it.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { TestimonialRecord } from '#/features/listings/Listing';
import { Each } from '#/ui/common/errors/Each';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

interface TestimonialProps {
  testimonials: readonly TestimonialRecord[];
  /** How many reviews stand on the page when there are more than five. */
  visibleCount?: number;
}

/** Travellers' reviews, with a button that opens them all. */
export function Testimonial({ testimonials, visibleCount = 3 }: TestimonialProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the close button and the modal's own request to close, so both ways out end in the
  // same state.
  const close = () => setIsOpen(false);
  // The two limits differ. Up to three reviews stand on the page without a button; four or five
  // all stand there, and the button appears as well; from six on just the first visibleCount
  // remain, so six reviews show three. The modal always gets the whole list.
  return (
    <Column>
      <Each of={testimonials.length > 5 ? testimonials.slice(0, visibleCount) : testimonials}>
        {(review) => <Review review={review} />}
      </Each>
      {testimonials.length > 3 && (
        <Button
          variant="outline"
          text="See all  reviews"
          alignSelf="center"
          height={40}
          onPress={() => setIsOpen(true)}
        />
      )}
      <FullScreenModal visible={isOpen} onClose={close} aria-label="Reviews">
        <Screen>
          <CloseButton width={32} height={32} margin={20} iconProps={{ width: 18 }} onPress={close} />
          <FlatList
            data={testimonials}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <Review review={item} />
              </WidgetBoundary>
            )}
            contentContainerStyle={styles.list}
          />
        </Screen>
      </FullScreenModal>
    </Column>
  );
}

/**
 * A missing rating counts as zero, which draws no star and is read out as "0 of 5 stars". Name,
 * photo and text are passed on as they come.
 */
function Review({ review: { profileImage, fName, star = 0, shortReview } }: { review: TestimonialRecord }) {
  // Half stars are rounded down and the count is capped, as the label speaks of five: 4.5 gives 4,
  // and 7 would give 5. The row is announced as one image, so the icons need no labels.
  const stars = Math.min(Math.floor(star), 5);
  return (
    <Column gap={15} marginBottom={28}>
      <Row alignItems="center" gap={12}>
        <SmartImage source={{ uri: profileImage }} resizeMode="cover" style={styles.photo} />
        <Column gap={4}>
          <Text variant="subheading" color="textPrimary">
            {fName}
          </Text>
          <Row role="img" aria-label={`${stars} of 5 stars`} gap={2}>
            {Array.from({ length: stars }, (_, index) => (
              <Icon key={index} name="Star" width={16} fill="yellow002" />
            ))}
          </Row>
        </Column>
      </Row>
      <Text fontSize={16} lineHeight={22} color="textSecondary">
        {shortReview}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20 },
  photo: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
});
