import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_headerHeight } from '#/ui/tokens/layout';

import { ExploreHeader, type ExploreHeaderProps } from './ExploreHeader';

/** The header of a screen, for its navigator. `withNotch` false leaves the status bar out of it. */
export function renderStackHeader(headerProps: ExploreHeaderProps, withNotch = true) {
  return <StackHeader headerProps={headerProps} withNotch={withNotch} />;
}

function StackHeader({ headerProps, withNotch }: { headerProps: ExploreHeaderProps; withNotch: boolean }) {
  const { top } = useEdgeInsets();
  return (
    <Box
      justifyContent="flex-end"
      height={CONSTANT_headerHeight + (withNotch ? top : 0)}
      backgroundColor="surface"
    >
      <ExploreHeader {...headerProps} />
    </Box>
  );
}
