/*
 * Provides the blue band that both the countdown and the on-arrival notice stand on.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import type { BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_themeDarkBlue } from '#/ui/tokens/colors';
import { CONSTANT_waveLeftIllus, CONSTANT_waveRightIllus } from '#/ui/tokens/images';

/** A blue band with waves in two corners. Children stand side by side on it. */
export function VisaWaveBackground({ children, ...props }: BoxProps) {
  // The caller's props come after the defaults and so win over them. The waves are rendered before
  // the children, which therefore lie on top, and the hidden overflow trims the waves to the
  // rounded corners.
  return (
    <Row
      alignItems="center"
      padding={16}
      borderRadius={8}
      overflow="hidden"
      backgroundColor={CONSTANT_themeDarkBlue}
      {...props}
    >
      <Picture
        source={CONSTANT_waveLeftIllus}
        accessibilityLabel=""
        style={[styles.wave, { left: 0, bottom: 0 }]}
      />
      <Picture
        source={CONSTANT_waveRightIllus}
        accessibilityLabel=""
        style={[styles.wave, { right: 0, top: 0 }]}
      />
      {children}
    </Row>
  );
}

/**
 * Out of the flow, so that the waves take no room from the children.
 */
const styles = StyleSheet.create({
  wave: { position: 'absolute', width: 150, height: 80 },
});
