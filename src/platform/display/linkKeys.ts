/** For a link inside a text: there a browser takes presses, but no keys. */
export const linkKeys = (open: () => void) => ({
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open(),
});
