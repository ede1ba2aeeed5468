import { useEffect, useState } from 'react';

import { onSms } from '#/platform/device/smsReader';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

const PATIENCE_MS = 15_000;

interface SmsCode {
  isExpected: boolean;
  /** The code is there, whether typed or read. */
  isComplete: boolean;
  onCode: (code: string) => void;
}

/** Takes the one-time password from each message that brings one. Tells whether the user is to wait for the first. */
export function useSmsCode({ isExpected, isComplete, onCode }: SmsCode): boolean {
  const [isReading, setIsReading] = useState(false);
  const [isOver, setIsOver] = useState(false);
  if (isComplete && !isOver) setIsOver(true);

  const takeCode = useEffectEvent(onCode);

  useEffect(() => {
    if (!isExpected) return;
    const endWaiting = () => setIsOver(true);
    const timer = setTimeout(endWaiting, PATIENCE_MS);
    const reader = onSms((text) => {
      const code = /\d{6}/.exec(text)?.[0];
      if (code) takeCode(code);
    });
    reader.then(() => setIsReading(true), endWaiting);
    return () => {
      clearTimeout(timer);
      reader.then((stop) => stop(), endWaiting);
    };
  }, [isExpected]);

  return isReading && !isOver;
}
