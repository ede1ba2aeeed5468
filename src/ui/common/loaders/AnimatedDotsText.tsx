import { useEffect, useState } from 'react';

import { Text, type TextProps } from '#/ui/primitives/Text';

export interface AnimatedDotsTextProps extends TextProps {
  text: string;
  numOfDots: number;
  /** Milliseconds from one dot to the next. */
  animationSpeed?: number;
}

/** A text with dots that grow behind it while something is under way. Other props are the text's. */
export function AnimatedDotsText({ text, numOfDots, animationSpeed = 100, ...props }: AnimatedDotsTextProps) {
  const [ticks, setTicks] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setTicks((count) => count + 1), animationSpeed);
    return () => clearInterval(timer);
  }, [animationSpeed]);

  return (
    <Text aria-label={text} {...props}>
      {text + '.'.repeat(ticks % (numOfDots + 1))}
    </Text>
  );
}
