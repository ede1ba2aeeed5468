import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebView } from './WebView';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

it('a page that comes with an HTTP error has not loaded, until the next one has', () => {
  const heard: string[] = [];
  render(
    <WebView
      title="Bank"
      source={{ html: '' }}
      onLoad={() => heard.push('loaded')}
      onError={() => heard.push('failed')}
    />,
  );
  const tell = (event: string, url: string) =>
    fireEvent(screen.getByLabelText('Bank'), event, { nativeEvent: { url } });

  tell('load', 'about:blank');
  tell('httpError', 'https://bank.example/pay');
  tell('load', 'https://bank.example/pay');
  expect(heard).toEqual(['loaded', 'failed']);

  // The page may ask for the same URL again.
  tell('load', 'https://bank.example/pay');
  expect(heard).toEqual(['loaded', 'failed', 'loaded']);
});
