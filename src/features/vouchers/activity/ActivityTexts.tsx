/*
 * Turns the notes, inclusions, exclusions and description of an activity into collapsible HTML
 * sections. A free activity gets no inclusions or exclusions.
 */
import { StyleSheet } from 'react-native';

import { HtmlView } from '#/ui/common/html/HtmlView';
import { isHtml } from '#/ui/common/html/isHtml';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { CONSTANT_shade3 } from '#/ui/tokens/colors';

import type { ActivityItem } from './ActivityVoucherScreen';

/**
 * Texts about the activity that unfold. Notes come first, unfolded already, and sections without a text are
 * left out.
 */
export function ActivityTexts({ activity: { free, longDesc, voucher = {} } }: { activity: ActivityItem }) {
  const { notes } = voucher;
  // With no text the component is itself empty, which marks the section as one to leave out.
  const section = (name: string, html?: string) => ({
    name,
    component: html && <HtmlView html={html} containerStyle={styles.text} />,
  });
  // The first section opens only if there are notes; otherwise Inclusions or About would unfold in
  // their place. Plain notes get their line breaks as tags, since HTML would run the lines
  // together: 'a\nb' becomes 'a<br>b'.
  return (
    <CollapsibleSections
      openFirstSection={Boolean(notes)}
      sections={[
        notes && section('Notes', isHtml(notes) ? notes : notes.replaceAll('\n', '<br>')),
        !free && section('Inclusions', voucher.inclusions),
        !free && section('Exclusions', voucher.exclusions),
        section('About', longDesc),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: { paddingBottom: 24, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: CONSTANT_shade3 },
});
