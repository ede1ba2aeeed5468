/*
 * Draws a rounded tab with a title and, if a count is given, a small badge. It holds no state: the
 * parent says whether the tab is active and changes that in answer to `onPress`, or for reasons of
 * its own such as a swipe.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade4 } from '#/ui/tokens/colors';

interface CountPillProps {
  title: string;
  /** Shown in a badge, even when it is 0. */
  count?: number;
  active: boolean;
  onPress: () => void;
}

/** A tab that selects one of the pages below it. */
export function CountPill({ title, count, active, onPress }: CountPillProps) {
  // The badge depends on `undefined` rather than on a falsy count, which is why 0 still gets one.
  // Counts up to 9 are shown as they are and 10 becomes "9+", so the badge stays narrow.
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={8}
      minWidth={88}
      height={36}
      paddingHorizontal={16}
      borderWidth={1}
      borderRadius={18}
      borderColor={active ? 'primary002' : CONSTANT_shade4}
      backgroundColor={active ? 'primary002' : 'neutral001'}
      onPress={onPress}
    >
      <Text variant="semiBold" fontSize={14} color={active ? 'neutral001' : 'neutral006'}>
        {title}
      </Text>
      {count === undefined ? null : (
        <Box
          alignItems="center"
          justifyContent="center"
          minWidth={20}
          height={20}
          paddingHorizontal={4}
          borderRadius={10}
          backgroundColor={active ? 'neutral001' : 'primary001'}
        >
          <Text variant="semiBold" fontSize={12} lineHeight={14} color="primary004">
            {count > 9 ? '9+' : count}
          </Text>
        </Box>
      )}
    </Touchable>
  );
}
