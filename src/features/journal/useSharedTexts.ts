import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

import { askWhichTexts, showFailure, type Failure } from './journalAlerts';

type Fields<Texts> = { readonly [Field in keyof Texts]: string };

interface Begun<Texts> {
  readonly own: Texts;
  /** The saved texts that are edited, and those sent or replaced since. Any others were written elsewhere. */
  readonly basedOn: readonly [Texts, ...Texts[]];
}

interface Writing<Texts> extends Begun<Texts> {
  /** What the fields were filled with last, but for what was typed. */
  readonly initial: Texts;
}

interface SharedTexts<Texts> {
  begun: Begun<Texts>;
  /** Resolves to what the back end has now, or to nothing when it can't be reached. */
  load: () => Promise<Texts | undefined>;
  navigation: Navigation;
}

/** The fields whose saved text was written elsewhere. */
function changedFields<Texts extends Fields<Texts>>({ own, basedOn }: Writing<Texts>, saved: Texts) {
  const fields = Object.keys(saved) as (keyof Texts)[];
  return fields.filter((field) => [own, ...basedOn].every((known) => known[field] !== saved[field]));
}

function replaceFields<Texts>(
  { own, initial, basedOn }: Writing<Texts>,
  fields: (keyof Texts)[],
  saved: Texts,
): Writing<Texts> {
  const replaced = Object.fromEntries(fields.map((field) => [field, saved[field]]));
  const [begun, ...others] = basedOn;
  return {
    own: { ...own, ...replaced },
    initial: { ...initial, ...replaced },
    basedOn: [{ ...begun, ...replaced }, ...others],
  };
}

/** Takes over what was written elsewhere, but for the fields in which the traveller has written, too. */
function takeOver<Texts extends Fields<Texts>>(writing: Writing<Texts>, saved: Texts): Writing<Texts> {
  const { own, basedOn } = writing;
  const untouched = changedFields(writing, saved).filter((field) => own[field] === basedOn[0][field]);
  return untouched.length > 0 ? replaceFields(writing, untouched, saved) : writing;
}

/** For texts that may be written on two phones: neither replaces unasked what the other has saved. */
export function useSharedTexts<Texts extends Fields<Texts>>({ begun, load, navigation }: SharedTexts<Texts>) {
  const [writing, setWriting] = useState<Writing<Texts>>({ ...begun, initial: begun.own });
  const shown = useRef(writing);
  useLayoutEffect(() => {
    shown.current = writing;
  });

  async function catchUp() {
    const saved = await load();
    if (saved) setWriting((now) => takeOver(now, saved));
    return saved;
  }
  const catchUpOnce = useEffectEvent(catchUp);
  useEffect(() => void catchUpOnce(), []);

  /** Resolves to the texts that are to be sent, or to nothing when that can't be, or the traveller thinks again. */
  async function settle(failure: Failure): Promise<Texts | undefined> {
    const saved = await catchUp();
    if (!saved) return void showFailure(failure);
    // Some words may have been written since.
    const latest = takeOver(shown.current, saved);
    const contested = changedFields(latest, saved).filter((field) => saved[field]);
    if (contested.length > 0) {
      await untilFocused(navigation);
      const choice = await askWhichTexts();
      if (choice === 'saved') setWriting((now) => replaceFields(now, contested, saved));
      if (choice !== 'own') return undefined;
      // A message may have opened behind the question.
      await untilFocused(navigation);
    }
    // When the answer is lost, the back end may hold them all the same.
    setWriting((now) => ({ ...now, basedOn: [...now.basedOn, saved, latest.own] }));
    return latest.own;
  }

  const write = (typed: Partial<Texts>) => setWriting((now) => ({ ...now, own: { ...now.own, ...typed } }));

  return { ...writing, write, settle };
}
