/*
 * Shows the note that came with a shared itinerary: the consultant's picture and name, the text
 * and the time since the sharing. The button gives the itinerary's id and the additional data to
 * `deepLinkRouter`, under the name of the notification details.
 */
import { ScrollView } from 'react-native';

import { ConsultantPicture } from '#/features/consultant/ConsultantPicture';
import { SCREEN_NOTIFICATION_DETAILS } from '#/foundation/constants/routeNames';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { describeTimeSince } from './describeTimeSince';
import type { SharedNote } from './SharedNote';

export function ShareItineraryNoteCard({
  note: { itineraryId, content, additionalData },
}: {
  note: SharedNote;
}) {
  // The data may be missing, or be plain text when it comes from a link. Either way the fields are
  // undefined, and the card still renders, with the word mark as picture.
  const { adminImage, adminName, sharedTimeMillis } = additionalData ?? {};
  // Empty for a time that is not a number. The line is then left out below, so that it doesn't
  // take up a gap in the column.
  const timeSince = describeTimeSince(sharedTimeMillis);

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Column alignItems="center" gap={4} paddingVertical={24}>
        <ConsultantPicture url={adminImage} />
        <Text role="heading" variant="title" marginTop={8} color="textPrimary">
          {adminName}
        </Text>
        <Text color="textMuted">Your travel consultant</Text>
      </Column>
      <Column alignItems="center" gap={16} padding={24} borderRadius={16} backgroundColor="brandTint">
        <Text variant="body" lineHeight={23} alignSelf="stretch" color="textPrimary">
          {htmlToPlainText(content ?? '')}
        </Text>
        {timeSince !== '' && (
          <Text variant="small" color="textSecondary">
            {timeSince}
          </Text>
        )}
        <PrimaryButton
          text="View itinerary"
          buttonStyle={{ width: 140, height: 42, paddingHorizontal: 0, borderRadius: 8 }}
          buttonTextStyle={{ fontSize: 15 }}
          clickAction={() => deepLinkRouter(SCREEN_NOTIFICATION_DETAILS, { itineraryId, additionalData })}
        />
      </Column>
    </ScrollView>
  );
}
