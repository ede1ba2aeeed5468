/*
 * Draws up to two buttons in an underlined row: one opens directions to a point, the other the
 * dialler. Each appears only if its own data will do, and the row with its line stays even when
 * neither does.
 */
import { StyleSheet } from 'react-native';

import { openDialer } from '#/foundation/utils/openDialer';
import { openMapsDirections } from '#/foundation/utils/openMapsDirections';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_callIcon, CONSTANT_compassIcon } from '#/ui/tokens/glyphNames';

import { OutlinedButton } from './OutlinedButton';

export interface MapPoint {
  /**
   * Both coordinates are needed for the directions button; one alone doesn't bring it up.
   */
  lat?: number | string;
  lon?: number | string;
}

export interface DirectionsContactActionsProps {
  contact?: number | string;
  location?: MapPoint;
}

/**
 * One digit anywhere is enough: "+91 98" passes, "Not available" doesn't. A null skips the default
 * but becomes the text "null", which has no digit either.
 */
export const isPhoneNumber = (contact: number | string = ''): boolean => /\d/.test(String(contact));

/** The buttons for the way to a place and for a call, as far as the place and its number are known. */
export function DirectionsContactActions({
  contact = '',
  location: { lat, lon } = {},
}: DirectionsContactActionsProps) {
  return (
    <Row
      gap={12}
      paddingVertical={16}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade3}
    >
      {lat && lon ? (
        <OutlinedButton
          text="Directions"
          icon={CONSTANT_compassIcon}
          action={() => void openMapsDirections({ latitude: lat, longitude: lon })}
        />
      ) : null}
      {isPhoneNumber(contact) && (
        <OutlinedButton
          text="Contact"
          icon={CONSTANT_callIcon}
          action={() => void openDialer(String(contact))}
        />
      )}
    </Row>
  );
}
