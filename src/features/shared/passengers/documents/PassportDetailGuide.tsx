import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormLink } from '#/features/shared/passengers/fields/FormLink';
import { Modal } from '#/platform/display/Modal';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkGradientAlpha } from '#/ui/tokens/colors';
import { CONSTANT_passportSample } from '#/ui/tokens/images';

/** A link to a picture that shows where a passport has the surname and the given name. */
export function PassportDetailGuide() {
  const { top } = useEdgeInsets();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <FormLink text="See how " hasChevron onPress={() => setIsOpen(true)} />
      <Modal transparent statusBarStyle="light" visible={isOpen} animationType="slide" onRequestClose={close}>
        <Column flex={1} justifyContent="center" gap={24} backgroundColor={CONSTANT_darkGradientAlpha(0.9)}>
          <CloseButton
            position="absolute"
            top={top + 20}
            right={20}
            iconProps={{ fill: 'textInverse' }}
            onPress={close}
          />
          <SmartImage source={CONSTANT_passportSample} resizeMode="contain" style={styles.sample} />
          <Text role="heading" variant="heading" textAlign="center" color="textInverse">
            {'Kindly, enter your ‘Surname’ and\n“Given name” as per your passport.'}
          </Text>
          <Text textAlign="center" color="outline">
            The above image for reference
          </Text>
          <Button text="Okay, got it" onPress={close} />
        </Column>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ sample: { width: '100%', height: 154 } });
