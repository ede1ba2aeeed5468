import { use, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { LoginContext, type PreferredLanguage } from '#/shell/signIn/LoginContext';
import { FadeOutOnExit } from '#/shell/signIn/motion/FadeOutOnExit';
import { fetchPreferredLanguages } from '#/shell/signIn/requests';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';
import * as images from '#/ui/tokens/images';

const pictures: Readonly<Record<string, number>> = {
  english: images.CONSTANT_EnglishPill,
  hindi: images.CONSTANT_HindiPill,
  tamil: images.CONSTANT_TamilPill,
  kannada: images.CONSTANT_KannadaPill,
  malayalam: images.CONSTANT_MalayalamPill,
  telugu: images.CONSTANT_TelunguPill,
  bengali: images.CONSTANT_BengaliaPill,
  odia: images.CONSTANT_OdiaPill,
  punjabi: images.CONSTANT_PunjabiPill,
  marathi: images.CONSTANT_MarathiPill,
};

/** Asks in which language the company's people should speak with the user. */
export function PreferredLanguagePicker({ requestOtp }: { requestOtp: () => void }) {
  const { updatePreferredLanguage } = use(LoginContext);
  const languages = usePreferredLanguages();
  const [isLeaving, setIsLeaving] = useState(false);

  const choose = (language: PreferredLanguage) => {
    updatePreferredLanguage(language);
    setIsLeaving(true);
  };

  return (
    <FadeOutOnExit exit={isLeaving} done={requestOtp} duration={200} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Picture source={images.CONSTANT_loginLogo()} accessibilityLabel="" style={styles.logo} />
        <Text variant="semiBold" fontSize={12} letterSpacing={1} marginTop={24} color="primary003">
          BEFORE ENTERING OTP ...
        </Text>
        <Text
          role="heading"
          variant="semiBold"
          fontSize={22}
          lineHeight={28}
          marginTop={8}
          color="textPrimary"
        >
          {"Choose the language you're comfortable talking in"}
        </Text>
        {languages === undefined && (
          <Box role="progressbar" aria-label="Loading" alignSelf="center" width={120} height={120}>
            <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
          </Box>
        )}
        <Row flexWrap="wrap" justifyContent="space-evenly" rowGap={16} marginTop={32}>
          {languages?.map((language) => (
            <LanguageTile key={language.key} language={language} onPress={() => choose(language)} />
          ))}
        </Row>
        {languages?.length === 0 && <SubmitButton text="Continue" onPress={() => setIsLeaving(true)} />}
      </ScrollView>
    </FadeOutOnExit>
  );
}

/** Nothing while they are loading, and none when they can't be loaded: the user signs in without one then. */
function usePreferredLanguages() {
  const [languages, setLanguages] = useState<readonly PreferredLanguage[]>();
  useEffect(() => {
    fetchPreferredLanguages().then(
      ({ data = [] }) => setLanguages(data),
      () => setLanguages([]),
    );
  }, []);
  return languages;
}

function LanguageTile({ language, onPress }: { language: PreferredLanguage; onPress: () => void }) {
  return (
    <Touchable
      justifyContent="center"
      width="46%"
      maxWidth={150}
      aspectRatio={3}
      borderWidth={1}
      borderRadius={8}
      borderColor="primary002"
      overflow="hidden"
      onPress={onPress}
    >
      <Picture source={pictures[language.key]} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      <Text variant="semiBold" fontSize={14} marginLeft="23%" color="textPrimary">
        {language.name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 24 },
  logo: { width: 80, height: 80 },
});
