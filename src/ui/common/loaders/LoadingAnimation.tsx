import { Animation } from '#/ui/animations/Animation';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

/** A loading animation in the middle of the free space, above its children. Other props are its box's. */
export function LoadingAnimation({ children, speed, ...props }: BoxProps & { speed?: number }) {
  return (
    <Box
      role="progressbar"
      aria-label="Loading"
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      {...props}
    >
      <Animation
        source={CONSTANT_visaSuccessAnimation}
        autoPlay
        loop
        speed={speed}
        style={{ width: 200, height: 200 }}
      />
      {children}
    </Box>
  );
}
