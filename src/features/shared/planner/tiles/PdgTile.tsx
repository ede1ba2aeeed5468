/*
 * Gives the planner's cards their shared touchable, outline and selected state.
 */
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { toggleState } from '#/ui/primitives/toggleState';

import { PdgSelectedBadge } from './PdgSelectedBadge';

/** An outlined choice. Other props are its touchable's. */
export function PdgTile({ selected, children, ...props }: TouchableProps & { selected: boolean }) {
  // Both outlines are laid over the tile instead of being its border, so the content doesn't shift
  // when `selected` changes. The props come last and can override the radius and toggle state.
  return (
    <Touchable {...toggleState(selected)} borderRadius={12} {...props}>
      {children}
      {selected ? (
        <PdgSelectedBadge />
      ) : (
        <Box
          position="absolute"
          top={0}
          right={0}
          bottom={0}
          left={0}
          zIndex={-1}
          borderWidth={1}
          borderColor="grey013"
          borderRadius={12}
        />
      )}
    </Touchable>
  );
}
