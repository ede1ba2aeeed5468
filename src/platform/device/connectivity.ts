import NetInfo from '@react-native-community/netinfo';

/** Calls at once with the present state and then with every change, until the returned function is called. */
export function watchConnectivity(onChange: (isConnected: boolean) => void): () => void {
  let last: boolean | undefined;
  return NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected === null || isConnected === last) return;
    last = isConnected;
    onChange(isConnected);
  });
}
