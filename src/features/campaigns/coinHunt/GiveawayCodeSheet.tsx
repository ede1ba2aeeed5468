import { openUrl } from '#/foundation/links/openUrl';
import { buildSettings } from '#/platform/buildSettings';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface GiveawayCodeSheetProps {
  visible: boolean;
  onClose: () => void;
}

export function GiveawayCodeSheet({ visible, onClose }: GiveawayCodeSheetProps) {
  const openAccount = () => {
    onClose();
    openUrl(buildSettings.instagramPage);
  };
  return (
    <BottomSheet visible={visible} height={320} closeOnDragDown={false} onClose={onClose}>
      <BottomSheetHeader title="Instagram Giveaway Code" onClose={onClose} />
      <Column flex={1} justifyContent="space-between" padding={20}>
        <Text fontSize={16} lineHeight={24} color="textSecondary">
          The code you have to enter here is shared on our Instagram account, only for our followers. Please
          follow us on Instagram to get the code.
        </Text>
        <GradientButton text="Take me to Instagram" alignSelf="stretch" onPress={openAccount} />
      </Column>
    </BottomSheet>
  );
}
