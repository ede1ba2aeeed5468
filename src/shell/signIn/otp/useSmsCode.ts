import { useEffect, useState } from 'react';

import { onSms } from '#/platform/device/smsReader';

const PATIENCE_MS = 15_000;

interface SmsCode {
  isExpected: boolean;
  /** The code is there, whether typed or read. */
  isComplete: boolean;
  onCode: (code: string) => void;
}

/** Takes the one-time password from the message that brings it. Tells whether it is still waiting for that. */
export function useSmsCode({ isExpected, isComplete, onCode }: SmsCode): boolean {
  const [isReading, setIsReading] = useState(false);
  const [isOver, setIsOver] = useState(!isExpected);
  if (isComplete && !isOver) setIsOver(true);

  useEffect(() => {
    if (isOver) return;
    const end = () => setIsOver(true);
    const timer = setTimeout(end, PATIENCE_MS);
    const takeCode = (text: string) => {
      const code = /\d{6}/.exec(text)?.[0];
      if (code) onCode(code);
    };

    const reader = onSms(takeCode, end);
    reader.then(() => setIsReading(true), end);
    return () => {
      clearTimeout(timer);
      reader.then((stop) => stop(), end);
    };
  }, [isOver, onCode]);

  return isReading && !isOver;
}
