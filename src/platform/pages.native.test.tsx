import { act, render, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { phone } from '@/platform/phone';
import { Meeting } from './meeting.native';
import { WebPage } from './webPage.native';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

afterEach(() => phone.reset());

const viewOf = (page: ReactElement) => render(page).root.props;
const opened = () => phone.calls('links.open').map(({ args }) => args);

test('a foreign page gets no camera, and its new windows pass the filters', async () => {
  const view = viewOf(
    <WebPage mayLoad={(next) => next !== 'https://b.example/'} source={{ html: '' }} />,
  );
  expect(view.mediaCapturePermissionGrantType).toBe('deny');
  for (const targetUrl of ['https://b.example/', 'https://c.example/'])
    view.onOpenWindow({ nativeEvent: { targetUrl } });
  await waitFor(() => expect(opened()).toEqual([['https://c.example/', 'text']]));
});

test("a call's page has the camera only while its own site is on show", () => {
  const { root } = render(<WebPage holdsCall source={{ address: 'https://a.example/fila' }} />);
  const grantAt = (url: string) => {
    act(() => root.props.onNavigationStateChange({ url }));
    return root.props.mediaCapturePermissionGrantType;
  };
  expect(grantAt('https://a.example.com/')).toBe('deny');
  expect(grantAt('https://a.example/sala')).toBe('grantIfSameHostElseDeny');
});

test.each([
  ['https://meet.example/outra', true, true],
  ['https://meet.example.com/sala', true, false],
  ['https://meet.example@outro.example/', undefined, false],
  ['http://meet.example/sala', true, false],
  ['https://video.example/', false, true],
  ['intent://x', false, false],
])('a meeting is asked for %s (top frame: %s), and loads it: %s', (url, isTopFrame, loads) => {
  const user = { name: 'Marina', email: 'marina@example.com' };
  const view = viewOf(
    <Meeting onClose={() => {}} room="sala" server="https://meet.example" subject="" user={user} />,
  );
  expect(view.onShouldStartLoadWithRequest({ url, isTopFrame })).toBe(loads);
});
