import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import {
  CONSTANT_cancellationPolicy,
  CONSTANT_privacyPolicy,
  CONSTANT_termsAndConditions,
} from '#/foundation/constants/appConstants';
import { openUrl } from '#/foundation/links/openUrl';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Text } from '#/ui/primitives/Text';

export function TermsAndCondition() {
  return (
    <Text lineHeight={20} color="textSecondary">
      {'By selecting the button below, I agree to Quilmora’s '}
      <PageLink page={CONSTANT_termsAndConditions} text="Terms & Conditions," />
      <PageLink page={CONSTANT_privacyPolicy} text=" Privacy policy" />
      {' and '}
      <PageLink page={CONSTANT_cancellationPolicy} text="Cancellation and Hotel booking policy" />
    </Text>
  );
}

function PageLink({ page, text }: { page: string; text: string }) {
  return (
    <TextLink color="blue010" textDecorationLine="none" onPress={() => openUrl(CONSTANT_productUrl + page)}>
      {text}
    </TextLink>
  );
}
