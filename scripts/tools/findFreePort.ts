import { createServer } from 'node:net';

/** A port can be taken on one of these and free on the others. */
const ADDRESSES = ['127.0.0.1', '::1', '::'];

function isFree(port: number, address: string) {
  return new Promise<boolean>((resolve) => {
    const server = createServer();
    server.once('error', (error: NodeJS.ErrnoException) => resolve(error.code !== 'EADDRINUSE'));
    server.listen(port, address, () => server.close(() => resolve(true)));
  });
}

/** The first port from `first` on that nobody uses. */
export async function findFreePort(first: number): Promise<number> {
  for (let port = first; port < first + 1000; port += 1) {
    let free = true;
    for (const address of ADDRESSES) free &&= await isFree(port, address);
    if (free) return port;
  }
  throw new Error(`All ports from ${first} to ${first + 999} are taken.`);
}
