/*
 * Draws a row with up to two buttons, one for a picture of the way and one that opens the dialer.
 * Either is left out when its value is missing, and the second also when the contact isn't a phone
 * number.
 */
import { StyleSheet } from 'react-native';

import { isPhoneNumber } from '#/features/vouchers/frame/DirectionsContactActions';
import { LightboxButton } from '#/features/vouchers/frame/LightboxButton';
import { OutlinedButton } from '#/features/vouchers/frame/OutlinedButton';
import { openDialer } from '#/foundation/utils/openDialer';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_callIcon } from '#/ui/tokens/glyphNames';

interface VisualDirectionsRowProps {
  contact?: string;
  /** The address of a picture. */
  imageUrl?: string;
}

/**
 * A missing contact becomes an empty string, so isPhoneNumber and openDialer are given a string.
 */
export function VisualDirectionsRow({ contact = '', imageUrl }: VisualDirectionsRowProps) {
  return (
    <Row
      gap={12}
      paddingVertical={16}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade3}
    >
      {imageUrl ? <LightboxButton text="Visual Directions" image={imageUrl} /> : null}
      {isPhoneNumber(contact) && (
        <OutlinedButton text="Contact" icon={CONSTANT_callIcon} action={() => void openDialer(contact)} />
      )}
    </Row>
  );
}
