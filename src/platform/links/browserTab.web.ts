/** Opens a page that cannot reach back into the app. */
export function openTab(address: string): Window {
  const tab = window.open(address, '_blank');
  if (!tab) throw new Error('The browser refused to open a tab');
  tab.opener = null;
  return tab;
}
