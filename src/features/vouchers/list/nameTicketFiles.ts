/** Files are named after the ends of their addresses; those that share one have the part before it in front. */
export function nameTicketFiles(addresses: readonly string[]): Record<string, string> {
  const parts = new Map([...new Set(addresses)].map((address) => [address, pathOf(address).split('/')]));
  const ends = [...parts.values()].map((path) => path.at(-1));
  return Object.fromEntries(
    [...parts].map(([address, path]) => {
      const isShared = ends.filter((end) => end === path.at(-1)).length > 1;
      return [address, path.slice(isShared ? -2 : -1).join('-')];
    }),
  );
}

const pathOf = (address: string) => address.replace(/[?#].*$/s, '');
