import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';

import { BAR_HEIGHT } from './barLook';

/** The space that a page leaves free at its foot, so that the floating tab bar hides nothing. */
export const useBarRoom = () => useEdgeInsets().bottom + BAR_HEIGHT + 44;
