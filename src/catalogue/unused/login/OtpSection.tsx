/*
 * Asks for a one-time code and shows the time left, a link to resend, and either a submit button
 * or an animation while submitting. The parent owns the code and the flags; only the clock and the
 * fade are kept here. When the expiry time passes, the section calls `onTimedOut`, and the
 * countdown gives way to the timed-out text only once the parent sets `isTimedOut`.
 */
import { useEffect, useRef, useState, type PropsWithChildren } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { Animation } from '#/ui/animations/Animation';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { DismissKeyboardView } from '#/ui/common/forms/DismissKeyboardView';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';
import { CONSTANT_seventeenthColor } from '#/ui/tokens/colors';

import { OtpCodeInput } from './OtpCodeInput';

interface OtpSectionProps {
  containerStyle?: StyleProp<ViewStyle>;
  code: string;
  /** In milliseconds since 1970. */
  expiryTime?: number;
  isTimedOut: boolean;
  isOtpSubmitting: boolean;
  updateCode: (code: string) => void;
  /**
   * Handed to the code input and also called by the submit button, so the same code may arrive
   * more than once.
   */
  onCodeFilled: (code: string) => void;
  onResend: () => void;
  /** Called when the code has expired. The parent then sets `isTimedOut`. */
  onTimedOut: () => void;
}

/**
 * Must match the default `pinCount` of OtpCodeInput, which gets no count here. If it were larger,
 * the button would never show for a full code.
 */
const CODE_LENGTH = 6;

export function OtpSection({
  containerStyle,
  code,
  expiryTime,
  isTimedOut,
  isOtpSubmitting,
  updateCode,
  onCodeFilled,
  onResend,
  onTimedOut,
}: OtpSectionProps) {
  const timeLeft = useTimeLeft({ expiryTime, isTimedOut, onTimedOut });
  return (
    <DismissKeyboardView style={containerStyle}>
      <Text variant="semiBold" fontSize={17} lineHeight={24}>
        CONFIRM YOUR NUMBER
      </Text>
      <Text marginBottom={16}>Please enter 6-digit OTP sent to you</Text>
      <OtpCodeInput code={code} onInputChange={updateCode} onCodeFilled={onCodeFilled} />
      <Row justifyContent="space-between" marginVertical={16}>
        <Column>
          <Text>{isTimedOut ? '' : 'Expires In'}</Text>
          {isTimedOut ? (
            <Text color={CONSTANT_seventeenthColor}>OTP TIMED OUT</Text>
          ) : (
            <Text variant="semiBold">{`${timeLeft} MIN(S)`}</Text>
          )}
        </Column>
        <Column alignItems="flex-end">
          <Text>DIDN’T RECEIVE IT?</Text>
          <Touchable onPress={onResend}>
            <Text variant="semiBold" color="primary003">
              RESEND OTP
            </Text>
          </Touchable>
        </Column>
      </Row>
      {isOtpSubmitting ? (
        <Box alignSelf="center" width={200} height={200}>
          <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
        </Box>
      ) : (
        code.length >= CODE_LENGTH && (
          <FadeIn>
            <PrimaryButton text="Submit OTP" clickAction={() => onCodeFilled(code)} />
          </FadeIn>
        )
      )}
    </DismissKeyboardView>
  );
}

type Expiry = Pick<OtpSectionProps, 'expiryTime' | 'isTimedOut' | 'onTimedOut'>;

/** In minutes and seconds, such as "00:40". */
function useTimeLeft({ expiryTime, isTimedOut, onTimedOut }: Expiry): string {
  // Passes the function itself, so React reads the clock once, on the first render.
  const [now, setNow] = useState(Date.now);
  // The clock runs only until the parent sets `isTimedOut`, and starts again if the parent clears
  // it.
  useEffect(() => {
    if (isTimedOut) return;
    // Reads the real time at each tick instead of counting down, so a late or missed tick doesn't
    // make the countdown drift.
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isTimedOut]);

  // Without an expiry time nothing runs out, and the text below stays empty.
  const isOver = expiryTime !== undefined && expiryTime <= now;
  // Keeps the callback of the first render and doesn't pick up later ones, so it must not rely on
  // values that change between renders.
  const tellOwner = useRef(onTimedOut);
  // Depends on the two flags and not on `now`, so the parent is told once when time runs out
  // rather than every second. A later expiry time turns `isOver` false and lets it fire again.
  useEffect(() => {
    if (isOver && !isTimedOut) tellOwner.current();
  }, [isOver, isTimedOut]);

  if (expiryTime === undefined) return '';
  // Rounds down to whole seconds, so 40,900 ms left gives 40. A time already past gives 0, not a
  // negative number.
  const seconds = Math.max(Math.floor((expiryTime - now) / 1000), 0);
  // 125 seconds become [2, 5] and then "02:05". Minutes don't roll over into hours: 3,700 seconds
  // read "61:40".
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

/**
 * The fade plays once for each mount. Deleting a digit unmounts the button, so a code completed
 * again waits the 1.5 seconds anew.
 */
function FadeIn({ children }: PropsWithChildren) {
  // The initialiser function makes one animated value for the life of the component. A new one on
  // each render would start from 0 again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, delay: 1500, duration: 300, useNativeDriver: hasNativeAnimation };
    Animated.timing(opacity, timing).start();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
