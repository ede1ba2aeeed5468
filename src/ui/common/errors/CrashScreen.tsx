/*
 * Fills the place of a screen that failed to draw with a picture, an apology and one button.
 * Whether it stands at the root decides the text, the button's label and what a press does. It
 * keeps no state, and the navigation it gets may be missing.
 */
import { CONSTANT_appCrashText } from '#/foundation/constants/uiTexts';
import { resetToHome } from '#/foundation/navigation/resetActions';
import { restartApp } from '#/platform/app/appRestart';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_errorBoxIllus } from '#/ui/tokens/images';
import { layoutConstants } from '#/ui/tokens/layout';

export interface CrashScreenProps {
  isRoot: boolean;
  /** Missing at the app's root. */
  navigation?: { goBack: () => void; canGoBack: () => boolean };
}

export function CrashScreen({ isRoot, navigation }: CrashScreenProps) {
  // The width leaves out 48, the column's padding of 24 on both sides. The negative top margin
  // pulls the picture up by a header's height.
  const { width, height } = useWindowSize();

  // The root is asked first, because it has no screen to return to. Elsewhere a missing
  // `navigation` and an empty history both end in `resetToHome`, so the button always leads
  // somewhere.
  function leave() {
    if (isRoot) void restartApp();
    else if (navigation?.canGoBack()) navigation.goBack();
    else resetToHome();
  }

  return (
    <Column
      flex={1}
      alignItems="center"
      justifyContent="center"
      paddingHorizontal={24}
      backgroundColor="surface"
    >
      <Picture
        source={CONSTANT_errorBoxIllus}
        contentFit="contain"
        style={{ width: width - 48, height: height * 0.3, marginTop: -layoutConstants.headerHeight }}
      />
      <Text fontSize={17} textAlign="center" color={CONSTANT_black2} marginBottom={8}>
        {isRoot ? CONSTANT_appCrashText.reload : CONSTANT_appCrashText.goBack}
      </Text>
      <ActionButton text={isRoot ? 'Restart' : 'Go Back'} textColor="white" action={leave} />
    </Column>
  );
}
