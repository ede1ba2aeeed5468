import { StyleSheet } from 'react-native';

import { SmartImage } from '#/ui/common/images/SmartImage';
import { CONSTANT_Zuppo } from '#/ui/tokens/images';

export function Mascot() {
  return <SmartImage source={CONSTANT_Zuppo} resizeMode="contain" style={styles.mascot} />;
}

const styles = StyleSheet.create({ mascot: { width: 96, height: 96 } });
