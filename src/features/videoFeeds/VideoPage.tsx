/*
 * Joins a header with a search field to the list of videos, for screens that differ only in what
 * they load. The search text lives here: the header sets it and `VideoList` filters by it. The
 * load comes from the calling screen, so typing narrows the sections at hand and requests nothing.
 */
import { useState } from 'react';

import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { Loaded, type LoadedProps } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import type { VideoFeedSection } from './VideoFeed';
import { VideoList } from './VideoList';

interface VideoPageProps {
  title?: string;
  /**
   * Taken from the props of `Loaded`, so that the two types can't drift apart.
   */
  load: LoadedProps<readonly VideoFeedSection[]>['load'];
}

/** A screen of videos with a search in its header. */
export function VideoPage({ title = 'Video', load }: VideoPageProps) {
  const [search, setSearch] = useState('');
  return (
    <Screen header={<Header title={title} onSearch={setSearch} />} backgroundColor="surfaceMuted">
      <Loaded load={load} loading={<LoadingLine isVisible />} empty={<EmptyState text="No data" />}>
        {(sections) => <VideoList sections={sections} search={search} />}
      </Loaded>
    </Screen>
  );
}
