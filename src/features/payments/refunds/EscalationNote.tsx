import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { buildSettings } from '#/platform/buildSettings';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Text } from '#/ui/primitives/Text';

const { escalationEmail } = buildSettings;

export const EscalationNote = () => (
  <Text color="textSecondary">
    {'Write to '}
    <TextLink onPress={() => deepLinkRouter(`mailto:${escalationEmail}`)}>{escalationEmail}</TextLink>
    {' for any enquiries or escalations.'}
  </Text>
);
