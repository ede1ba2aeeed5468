/*
 * Shows the gradient button enabled, disabled and with an icon passed as a child, which the gap of
 * 8 sets apart from the text.
 */
import type { Samples } from '#/catalogue/stories';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';

export const gradientButtonSamples: Samples = {
  States: () => (
    <Column gap={12} padding={16}>
      <GradientButton text="Save" width="85%" />
      <GradientButton text="Uploading..." width="85%" disabled />
      <GradientButton text="Next" gap={8}>
        <Icon name="ArrowRight" fill="neutral001" />
      </GradientButton>
    </Column>
  ),
};
