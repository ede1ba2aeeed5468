import Svg, { Defs, LinearGradient as SvgGradient, Stop, Text as SvgText } from 'react-native-svg';

import { Picture } from '#/platform/media/Picture';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text, type TextProps } from '#/ui/primitives/Text';
import { CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';
import { CONSTANT_disappearingDeals } from '#/ui/tokens/images';

const GRADIENT = [theme.colors.primary019, theme.colors.primary002] as const;

/** A centred white line of the campaign's pages. */
export function TextLine(props: TextProps) {
  return <Text variant="body" textAlign="center" color="textInverse" {...props} />;
}

interface LetteringProps {
  source: number | string;
  /** The words in the picture, for screen readers. */
  text: string;
  width: number;
  height: number;
}

/** A heading that is drawn. */
export function Lettering({ source, text, width, height }: LetteringProps) {
  return (
    <Box accessible role="heading" aria-label={text}>
      <Picture source={source} contentFit="contain" style={{ width, height }} />
    </Box>
  );
}

export function DealsLogo({ width = 178, height = 174 }) {
  return (
    <Lettering source={CONSTANT_disappearingDeals} text="Disappearing deals" width={width} height={height} />
  );
}

export function DealCampaignLineSeparator() {
  return <Box width={48} height={1} marginVertical={12} backgroundColor={CONSTANT_whiteAlpha(0.5)} />;
}

export function DealCampaignSuccessIcon() {
  return (
    <LinearGradient
      colors={GRADIENT}
      alignItems="center"
      justifyContent="center"
      width={58}
      height={58}
      borderRadius={29}
      overflow="hidden"
    >
      <Icon name="Check" width={32} fill="accent006" />
    </LinearGradient>
  );
}

export function GradientText({ children }: { children: string }) {
  return (
    <Box accessible aria-label={children} alignSelf="stretch">
      <Svg width="100%" height={52}>
        <Defs>
          <SvgGradient id="gradientText">
            <Stop offset={0} stopColor={GRADIENT[0]} />
            <Stop offset={1} stopColor={GRADIENT[1]} />
          </SvgGradient>
        </Defs>
        <SvgText
          x="50%"
          y={40}
          textAnchor="middle"
          fontFamily={CONSTANT_primarySemiBold}
          fontSize={40}
          fill="url(#gradientText)"
        >
          {children}
        </SvgText>
      </Svg>
    </Box>
  );
}
