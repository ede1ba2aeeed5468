/*
 * Offers a way to a place's map directions and to its phone number, each through an outlined
 * `ActionButton`. A press first tells the caller through its callback and then hands over to the
 * map or dialler helper, without waiting for that to finish.
 */
import { openDialer } from '#/foundation/utils/openDialer';
import { openMapsDirections } from '#/foundation/utils/openMapsDirections';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_firstColor, CONSTANT_transparent } from '#/ui/tokens/colors';
import { CONSTANT_callIcon, CONSTANT_compassIcon } from '#/ui/tokens/glyphNames';

interface DirectionsAndContactProps {
  latitude?: number;
  longitude?: number;
  phoneNumber?: string | number;
  /** Called before the map or the dialler opens. */
  onDirections: () => void;
  onContact: () => void;
}

/** Two buttons side by side. One that has nothing to open is off. */
export function DirectionsAndContact({
  latitude,
  longitude,
  phoneNumber,
  onDirections,
  onContact,
}: DirectionsAndContactProps) {
  // Compared with null instead of tested for truth, because 0 is a real coordinate: latitude 0
  // with longitude 32 still enables the button. One missing half switches it off.
  const position = latitude != null && longitude != null ? { latitude, longitude } : undefined;

  return (
    <Row gap={8}>
      <ActionButton
        {...outlined}
        text="Directions"
        icon={CONSTANT_compassIcon}
        disabled={!position}
        action={() => {
          onDirections();
          if (position) void openMapsDirections(position);
        }}
      />
      <ActionButton
        {...outlined}
        text="Contact"
        icon={CONSTANT_callIcon}
        disabled={!phoneNumber}
        action={() => {
          onContact();
          // The number may come as a number, hence the conversion. An empty or missing one never
          // gets here, as the button is disabled.
          void openDialer(String(phoneNumber));
        }}
      />
    </Row>
  );
}

/**
 * The container style replaces the fixed width of `ActionButton`, so that the two share the row
 * equally.
 */
const outlined = {
  hasBorder: true,
  iconSize: 16,
  color: CONSTANT_transparent,
  textColor: CONSTANT_firstColor,
  containerStyle: { flex: 1, width: 'auto' },
} as const;
