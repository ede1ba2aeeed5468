import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';

import { BAR_HEIGHT } from './barLook';

/** What a page leaves free at its foot, so that the bar that floats over it hides nothing. */
export const useBarRoom = () => useEdgeInsets().bottom + BAR_HEIGHT + 44;
