import { startTransition, useEffect, useState } from 'react';

type Turn = () => void;

const waiting: Turn[] = [];
let isBusy = false;

function next(): void {
  const turn = waiting.shift();
  isBusy = turn !== undefined;
  turn?.();
}

/**
 * Lets the parts of a long page render one after another, each in the gaps that scrolling leaves. True once
 * the calling part may render.
 */
export function useTurn(isFirst: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(isFirst);

  useEffect(() => {
    if (hasTurn) return;
    const turn = () => startTransition(() => setHasTurn(true));
    waiting.push(turn);
    if (!isBusy) next();
    return () => {
      const place = waiting.indexOf(turn);
      if (place >= 0) waiting.splice(place, 1);
      else next();
    };
  }, [hasTurn]);

  return hasTurn;
}
