/*
 * Draws a centred notice with a picture, a title, a message and one button. It keeps no state:
 * visibility and texts come from the caller, and both the button and the modal itself report
 * closing through the same `onClose`.
 */
import { Picture } from '#/platform/media/Picture';
import type { InfoDialogState } from '#/stores/InfoStore';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { ZoomModal } from '#/ui/common/modals/ZoomModal';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

/**
 * `action` is left out because the caller's `onClose` already runs it. Calling it here too would
 * run it twice.
 */
interface InfoDialogsProps extends Omit<InfoDialogState, 'action'> {
  onClose: () => void;
}

/** Tells the traveller something that they have to acknowledge. */
export function InfoDialogs({ icon, title, message, actionText, isVisible, onClose }: InfoDialogsProps) {
  // A string icon is a glyph of the icon font, a number is a bundled image, and without an icon
  // the title comes first. An absent or empty `actionText` gives the button its default label.
  return (
    <ZoomModal isVisible={isVisible} onClose={onClose}>
      <Column
        role="alertdialog"
        aria-label={title}
        alignItems="center"
        gap={12}
        width="80%"
        padding={24}
        borderRadius={12}
        backgroundColor="surface"
      >
        {typeof icon === 'string' ? (
          <FontIcon name={icon} size={64} color={CONSTANT_firstColor} />
        ) : (
          icon && <Picture source={icon as number} contentFit="contain" style={{ width: 64, height: 64 }} />
        )}
        <Text role="heading" variant="heading" textAlign="center">
          {title}
        </Text>
        <Text variant="body" textAlign="center" color="textPrimary">
          {message}
        </Text>
        <PrimaryButton
          text={actionText || 'Okay!'}
          clickAction={onClose}
          buttonStyle={{ alignSelf: 'stretch', height: 44, marginTop: 8 }}
          buttonTextStyle={{ fontSize: 15 }}
        />
      </Column>
    </ZoomModal>
  );
}
