import { StyleSheet } from 'react-native';

import { CampaignFormField, type CampaignFormFieldProps } from '#/ui/common/forms/CampaignFormField';
import { theme } from '#/ui/tokens/colors';

/** `CampaignFormField` in colours for a white page. With `options`, `value` is that of the chosen one. */
export function RefundField({ onChangeText, ...props }: CampaignFormFieldProps<string>) {
  const { options, value } = props;
  return (
    <CampaignFormField
      {...props}
      type={options ? 'select' : 'text'}
      selectedValues={options?.filter((option) => option.value === value)}
      textColor="textPrimary"
      iconColor="textMuted"
      style={styles.box}
      focusStyle={styles.focused}
      labelStyle={styles.label}
      onChangeText={onChangeText}
      onSelect={onChangeText}
    />
  );
}

const { brand, outline, surface, textMuted } = theme.colors;

const styles = StyleSheet.create({
  box: { borderColor: outline, backgroundColor: surface },
  focused: { borderColor: brand, backgroundColor: surface },
  label: { color: textMuted },
});
