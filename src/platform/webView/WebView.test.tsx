/*
 * Checks how the phone's WebView reports loading and what it does with links, without a real web
 * page. The events and the link question are put straight to the props that it hands to the
 * library's component.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { WebView } from './WebView';

// A plain element by that name keeps all props, so the tests can reach the handlers.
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
  // This load belongs to the refused URL, so it is swallowed. It also clears that URL, which is
  // why the same address counts when it loads again.
  tell('load', 'https://bank.example/pay');
  expect(heard).toEqual(['loaded', 'failed']);

  // The page may ask for the same URL again.
  tell('load', 'https://bank.example/pay');
  expect(heard).toEqual(['loaded', 'failed', 'loaded']);
});

it.each([
  ['https://bank.example/pay', true, undefined],
  ['about:blank', true, undefined],
  ['upi://pay?am=5', false, 'upi://pay?am=5'],
  ['somepay://pay?am=5', false, 'somepay://pay?am=5'],
  ['intent://pay?am=5#Intent;scheme=upi;package=com.example.pay;end', false, 'upi://pay?am=5'],
  ['intent:#Intent;component=com.quilmora.app/.MainActivity;end', false, undefined],
  ['intent://open?screen=Menu#Intent;scheme=QLM;end', false, undefined],
  ['intent://www.quilmora.example/#Intent;scheme=https;end', false, undefined],
  ['QLM://open?screen=Menu', false, undefined],
])('a page’s link to %s loads (%s), or opens an app by %s', (url, isLoaded, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // Spying on a method that is already spied on returns the same spy, with the calls of earlier
  // rows.
  open.mockClear();
  render(<WebView title="Bank" source={{ html: '' }} />);
  expect(screen.getByLabelText('Bank').props.onShouldStartLoadWithRequest({ url })).toBe(isLoaded);
  expect(open.mock.calls).toEqual(opened ? [[opened]] : []);
});
