import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';

/** Pages side by side that only their tabs, and whoever opens the screen, can change. */
export function usePager(wantedPage: number, width: number) {
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useStateFromProp(wantedPage);

  const showPage = useEffectEvent(() => pager.current?.scrollTo({ x: page * width, animated: false }));
  useEffect(() => showPage(), [wantedPage, width]);

  const openPage = (next: number) => {
    setPage(next);
    pager.current?.scrollTo({ x: next * width });
  };
  return { page, pager, openPage };
}
