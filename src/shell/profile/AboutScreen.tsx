/*
 * Shows the logo, a text about the company, the app's version, links to web pages and a coin
 * widget. The links come from a small table and open outside this screen through openUrl. The
 * version line depends on the environment and is worked out again at each render.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { CONSTANT_apiServerUrl, CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { isProduction } from '#/foundation/config/environment';
import {
  CONSTANT_aboutUs,
  CONSTANT_cancellationPolicy,
  CONSTANT_careers,
} from '#/foundation/constants/appConstants';
import { CONSTANT_aboutUsText } from '#/foundation/constants/uiTexts';
import { openUrl } from '#/foundation/links/openUrl';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { getAppVersion, getBuildNumber } from '#/platform/device/deviceFacts';
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import {
  CONSTANT_arrowRight,
  CONSTANT_cancellationIcon,
  CONSTANT_careersIcon,
  CONSTANT_rocketIcon,
} from '#/ui/tokens/glyphNames';
import { CONSTANT_qlmLogo } from '#/ui/tokens/images';

/**
 * `path` is appended to the product address as it stands, so any slash between them must already
 * be in one of the two. It is also the React key, so two rows cannot share a path.
 */
const pages = [
  { text: 'About us', icon: CONSTANT_rocketIcon, path: CONSTANT_aboutUs },
  { text: 'Cancellation Policy', icon: CONSTANT_cancellationIcon, path: CONSTANT_cancellationPolicy },
  { text: 'Careers at Quilmora', icon: CONSTANT_careersIcon, path: CONSTANT_careers },
];

/** Testers see which build they have and what it talks to. */
function versionText(): string {
  // The label is joined to the version without a space, so it has to bring its own.
  const version = CONSTANT_aboutUsText.versionText + getAppVersion();
  // In production the text ends here, and neither the build nor the server address is shown.
  if (isProduction()) return version;
  // With build number 57 this gives " Build 57", including the leading space that separates it
  // from the version. An empty build number adds nothing.
  const build = getBuildNumber() && ` Build ${getBuildNumber()}`;
  // The line break puts the server address on a line of its own. Version 4.2.0 with build 57 reads
  // "4.2.0 Build 57" after the label, with the address below.
  return `${version}${build} \n${CONSTANT_apiServerUrl}`;
}

/**
 * `goBack` is handed over without its object, which works because React Navigation's methods do
 * not rely on `this`.
 */
export function AboutScreen({ navigation }: ScreenProps) {
  return (
    <Screen header={renderStackHeader({ leftAction: navigation.goBack, headerText: 'About' })}>
      <ScrollView contentContainerStyle={styles.content}>
        <Picture
          source={CONSTANT_qlmLogo}
          contentFit="contain"
          accessibilityLabel="Quilmora"
          style={styles.logo}
        />
        <Text fontSize={14} lineHeight={20} textAlign="center" color="textSecondary">
          {CONSTANT_aboutUsText.content}
        </Text>
        <Text variant="semiBold" fontSize={14} lineHeight={20} textAlign="center" color="textPrimary">
          {versionText()}
        </Text>
        <Box alignSelf="stretch" borderTopWidth={1} borderColor="divider">
          {pages.map(({ text, icon, path }) => (
            <Touchable
              key={path}
              role="link"
              flexDirection="row"
              alignItems="center"
              gap={16}
              height={60}
              borderBottomWidth={1}
              borderColor="divider"
              onPress={() => openUrl(CONSTANT_productUrl + path)}
            >
              <FontIcon name={icon} size={24} color={theme.colors.primary003} />
              <Text flex={1} fontSize={16} color="textPrimary">
                {text}
              </Text>
              <FontIcon name={CONSTANT_arrowRight} size={17} color={theme.colors.neutral004} />
            </Touchable>
          ))}
        </Box>
        <FindCoinWidget />
      </ScrollView>
    </Screen>
  );
}

/**
 * `paddingTop` overrides the general padding of 24 at the top edge. The logo is fitted inside its
 * 200 by 62 box without being stretched.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, padding: 24, paddingTop: 40 },
  logo: { width: 200, height: 62 },
});
