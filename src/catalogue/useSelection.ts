import { useEffect, useState } from 'react';

import { readItem, writeItem } from '#/platform/storage/storage';

import { sampleGroups } from './sampleGroups';
import { filterStories, findComponent, type Selection } from './stories';

const STORAGE_KEY = 'lastOpenedStory';

/** What the catalogue shows: at first the component asked for, or else what was shown last. */
export function useSelection(componentName: string | undefined) {
  const [selection, setSelection] = useState(() => findComponent(sampleGroups, componentName ?? ''));

  useEffect(() => {
    void readLastSelection().then((last) => setSelection((current) => current ?? last));
  }, []);

  function select(chosen: Selection) {
    setSelection(chosen);
    writeItem(STORAGE_KEY, JSON.stringify(chosen)).catch(() => {});
  }

  return [selection, select] as const;
}

async function readLastSelection(): Promise<Selection | undefined> {
  try {
    const { group, component, title } = JSON.parse((await readItem(STORAGE_KEY)) ?? '');
    const samples = sampleGroups[group]?.[component];
    if (samples && (title === undefined || title in samples)) return { group, component, title };
  } catch {
    // Nothing was kept, or nothing that can be read.
  }
  return filterStories(sampleGroups, '')[0]?.stories[0];
}
