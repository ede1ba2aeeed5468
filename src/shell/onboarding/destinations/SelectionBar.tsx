import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Entrance } from '#/ui/motion/Entrance';
import { Text } from '#/ui/primitives/Text';

interface SelectionBarProps {
  count: number;
  onContinue: () => void;
}

/** Floats over the foot of a list while something in it is chosen. */
export function SelectionBar({ count, onContinue }: SelectionBarProps) {
  const { bottom } = useEdgeInsets();
  return (
    <Entrance isShown={count > 0} style={{ position: 'absolute', right: 32, bottom: bottom + 24, left: 32 }}>
      <Touchable
        activeOpacity={0.8}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        height={56}
        paddingHorizontal={24}
        borderRadius={4}
        backgroundColor="brand"
        onPress={onContinue}
      >
        <Text variant="semiBold" fontSize={12} color="textInverse">
          {`${count} Selected`}
        </Text>
        <Text variant="semiBold" fontSize={16} color="textInverse">
          Continue
        </Text>
      </Touchable>
    </Entrance>
  );
}
