/*
 * Shows SmartImage with local, network and failing sources, with fallbacks, children, resize modes
 * and priorities. Most samples go through one centred frame that supplies a default size. The
 * cycling samples share a timer hook that steps through a list of values, so one picture component
 * is seen changing its props in place.
 */
import { useEffect, useState } from 'react';

import { missingPicture, samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import type { ResizeMode } from '#/ui/common/images/pictures';
import { SmartImage, type SmartImageProps } from '#/ui/common/images/SmartImage';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_flightVoucherBanner } from '#/ui/tokens/images';

import { Centred } from './frames';

const local = CONSTANT_flightVoucherBanner;
const network = { uri: samplePicture('mountains', 'lucerne') };
const broken = { uri: missingPicture };
const size = { width: 150, height: 150 };
/**
 * Repeats the size because a style passed to Shown replaces the default one instead of merging
 * with it.
 */
const onGrey = { ...size, backgroundColor: CONSTANT_shade1 };

/**
 * The props are spread after the default style, so a caller's style wins. Swapping the two would
 * make the grey background disappear.
 */
const Shown = (props: SmartImageProps) => (
  <Centred>
    <SmartImage style={size} {...props} />
  </Centred>
);

const Caption = ({ text }: { text: string }) => (
  <Text variant="semiBold" padding={8}>
    {text}
  </Text>
);

/**
 * Returns the values one after another, moving on every 2.5 seconds and starting over at the end.
 * The list must not be empty, or the result is undefined.
 */
function useInTurn<Value>(values: readonly Value[]) {
  const [turn, setTurn] = useState(0);
  // Each turn sets one timeout, and the new turn runs the effect again. The values are left out of
  // the dependencies, so a caller may pass a new array on each render without restarting the wait.
  useEffect(() => {
    const timer = setTimeout(() => setTurn(turn + 1), 2500);
    // Cancels the pending step when the sample closes, so no state is set after unmounting.
    return () => clearTimeout(timer);
  }, [turn]);
  // The turn keeps growing and the remainder wraps it: with three values, turn 4 gives index 1,
  // the second value.
  return values[turn % values.length];
}

function SmartImageSourceCycler() {
  return <Shown source={useInTurn([local, network, broken])} style={onGrey} />;
}

/**
 * Four modes at 2.5 seconds each make a full round of 10 seconds. The picture stays the same, so
 * only the fit changes.
 */
function SmartImageResizeModeCycler() {
  const resizeMode = useInTurn<ResizeMode>(['center', 'stretch', 'cover', 'contain']);
  return <Shown source={network} resizeMode={resizeMode} style={onGrey} />;
}

const Local = () => <Shown source={local} />;
const Network = () => <Shown source={network} />;
const Broken = () => <Shown source={broken} />;
const WithText = () => (
  <Shown source={network}>
    <Caption text="This is some Text" />
  </Shown>
);

// Every picture is cached and prioritised, so the "Fast" samples need no switch.
export const smartImageSamples: Samples = {
  'Smart image - local image file': Local,
  'Smart image - network image file': Network,
  'Smart image - broken image file': Broken,
  'Smart image - all three scenarios': SmartImageSourceCycler,
  'Smart image - broken image file with local file as placeholder': () => (
    <Shown source={broken} fallbackSource={local} />
  ),
  'Smart image - empty image uri with local file as placeholder': () => (
    <Shown source={{}} fallbackSource={local} />
  ),
  'Smart image - with child text element': WithText,
  'Smart image - all resize modes': SmartImageResizeModeCycler,
  'Smart + Fast image - local image file': Local,
  'Smart + Fast image - network image file': Network,
  'Smart + Fast image - broken image file': Broken,
  'Smart + Fast image - with child text element': WithText,
  'Smart + Fast image - all three scenarios': SmartImageSourceCycler,
  'Smart + Fast image - all resize modes': SmartImageResizeModeCycler,
  'Smart + Fast image - all priority modes': () => (
    <Centred>
      {(['high', 'normal', 'low'] as const).map((priority) => (
        <SmartImage key={priority} source={network} priority={priority} style={size}>
          <Caption text={formatEnumLabel(priority)} />
        </SmartImage>
      ))}
    </Centred>
  ),
  'Smart + Fast image - Android crash scenario': () => <Shown source={{ uri: 'invalid image url' }} />,
};
