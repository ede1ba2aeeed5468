import { Button, type ButtonProps } from '#/ui/primitives/Button';

/** The button below a form of the sign-in, as wide as the form. */
export function SubmitButton(props: ButtonProps) {
  return <Button alignSelf="stretch" height={48} {...props} />;
}
