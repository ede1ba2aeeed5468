import { Button, type ButtonProps } from '#/ui/primitives/Button';

/** A button of the hunt's dark pages. */
export function ChevronButton(props: ButtonProps) {
  return (
    <Button
      icon="ChevronRight"
      iconPosition="right"
      iconProps={{ width: 12, fill: 'textInverse' }}
      alignSelf="stretch"
      height={48}
      {...props}
    />
  );
}
