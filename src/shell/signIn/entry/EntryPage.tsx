/*
 * Lays out the first page of a sign-in: logo, picture, and a rounded panel with the title and the
 * form passed as children. The whole page fades out when `isLeaving` turns true, and `onLeft` is
 * called once that is done.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { FadeOutOnExit } from '#/shell/signIn/motion/FadeOutOnExit';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_LoginBgImage, CONSTANT_qlmLogoNew } from '#/ui/tokens/images';

interface EntryPageProps {
  title: string;
  /**
   * The owner sets this and switches pages in `onLeft`; switching earlier would unmount the page
   * and cut the fade short.
   */
  isLeaving: boolean;
  onLeft: () => void;
  /** The form. */
  children: ReactNode;
}

/** Where a sign-in begins. */
export function EntryPage({ title, isLeaving, onLeft, children }: EntryPageProps) {
  const { bottom } = useEdgeInsets();
  // With `handled`, a tap on the form's button works while the keyboard is open, instead of only
  // closing it.
  return (
    <FadeOutOnExit exit={isLeaving} done={onLeft} duration={200} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Picture
          source={CONSTANT_qlmLogoNew}
          accessibilityLabel="Quilmora"
          contentFit="contain"
          style={styles.logo}
        />
        <Picture
          source={CONSTANT_LoginBgImage}
          contentFit="contain"
          accessibilityLabel=""
          style={styles.picture}
        />
        <Column
          flexGrow={1}
          gap={16}
          padding={24}
          paddingBottom={bottom + 24}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          backgroundColor="surface"
        >
          <SectionTitle title={title} titleNumberOfLines={2} />
          {children}
        </Column>
      </ScrollView>
    </FadeOutOnExit>
  );
}

/**
 * `flexGrow` lets short content fill the screen, so the panel reaches the bottom, while taller
 * content scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  logo: { alignSelf: 'center', width: 160, height: 48 },
  picture: { alignSelf: 'center', width: '80%', aspectRatio: 1155 / 237, marginTop: 32 },
});
