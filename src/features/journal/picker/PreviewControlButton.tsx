/*
 * Draws a labelled icon button for a preview card, with a colour of its own while it is on.
 */
import { IconDisc } from '#/features/journal/IconDisc';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { toggleState } from '#/ui/primitives/toggleState';
import { CONSTANT_darkOverlayAlpha, CONSTANT_seventhColor } from '#/ui/tokens/colors';

interface PreviewControlButtonProps {
  label: string;
  icon: string;
  /**
   * Left out for a plain action such as deleting, which then has the same dark disc as a switch
   * that is off.
   */
  isOn?: boolean;
  onPress: () => void;
}

export function PreviewControlButton({ label, icon, isOn, onPress }: PreviewControlButtonProps) {
  return (
    <Touchable aria-label={label} {...toggleState(isOn)} onPress={onPress}>
      <IconDisc icon={icon} size={32} color={isOn ? CONSTANT_seventhColor : CONSTANT_darkOverlayAlpha(0.8)} />
    </Touchable>
  );
}
