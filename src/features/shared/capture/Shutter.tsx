/*
 * Draws the round button that takes a photo or starts and stops a recording. It keeps no state:
 * two flags choose its label and content, and the press handler arrives with the other props,
 * which are spread last and so can replace the defaults.
 */
import { Box } from '#/ui/primitives/Box';
import { Pressable, type PressableProps } from '#/ui/primitives/Pressable';

interface ShutterProps extends PressableProps {
  video: boolean;
  isRecording: boolean;
}

/** A white disc. For videos it holds a coloured one, which shrinks and turns red while recording. */
export function Shutter({ video, isRecording, children, ...props }: ShutterProps) {
  // Half of this is the radius, which keeps the dot round at both sizes: 14 for 28 and 26 for 52.
  const dot = isRecording ? 28 : 52;
  return (
    <Pressable
      aria-label={!video ? 'Take a photo' : isRecording ? 'Stop recording' : 'Start recording'}
      alignItems="center"
      justifyContent="center"
      width={68}
      height={68}
      borderRadius={34}
      backgroundColor="surface"
      {...props}
    >
      {video ? (
        <Box
          width={dot}
          height={dot}
          borderRadius={dot / 2}
          backgroundColor={isRecording ? 'red012' : 'primary002'}
        />
      ) : (
        children
      )}
    </Pressable>
  );
}
