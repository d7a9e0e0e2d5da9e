import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { TurboModuleRegistry } from 'react-native';
import { phone } from '@/platform/phone';
import type { WebPageProps } from '@/platform/webPage';
import { Meeting } from './meeting.native';
import { WebPage } from './webPage.native';

const ROOM = 'https://meet.example/sala';
const mayLoad = jest.fn();

beforeAll(() => {
  const view = TurboModuleRegistry.getEnforcing('RNCWebViewModule');
  Object.assign(view, { shouldStartLoadWithLockIdentifier: mayLoad });
});

afterEach(() => phone.reset());

const opened = () => phone.calls('links.open').map(({ args }) => args);

/** The phone's own view, below the library's. */
function viewOf(page: ReactElement) {
  render(page);
  const view = () => screen.UNSAFE_getByType('RNCWebView' as never).props;
  return {
    view,
    tell: (event: string, nativeEvent: object) =>
      act(() => {
        view()[event]({ nativeEvent, persist() {}, isDefaultPrevented: () => false });
      }),
  };
}

test('a foreign page asks for the camera, gets no position, and its new windows pass the filters', async () => {
  const { view, tell } = viewOf(
    <WebPage mayLoad={(next) => next !== 'https://b.example/'} source={{ html: '' }} />,
  );
  expect(view()).toMatchObject({
    mediaCapturePermissionGrantType: 'prompt',
    geolocationEnabled: false,
  });
  for (const targetUrl of ['https://b.example/', 'https://c.example/'])
    tell('onOpenWindow', { targetUrl });
  await waitFor(() => expect(opened()).toEqual([['https://c.example/', 'text']]));
});

test.each<[string, (events: Pick<WebPageProps, 'onLoaded' | 'onError'>) => ReactElement]>([
  ['a page', (events) => <WebPage holdsCall source={{ address: ROOM }} {...events} />],
  ['a meeting', (events) => <Meeting address={ROOM} onClose={() => {}} {...events} />],
])(
  '%s has the camera unasked only while its own site is on show, and tells when it fails',
  (_, draw) => {
    const told: unknown[] = [];
    const { view, tell } = viewOf(
      draw({ onLoaded: () => told.push('loaded'), onError: (name) => told.push(name) }),
    );
    phone.os = 'ios';
    const grantAt = (event: string, url: string) => {
      tell(event, { url });
      return view().mediaCapturePermissionGrantType;
    };
    expect(view().mediaCapturePermissionGrantType).toBe('grant');
    expect(grantAt('onLoadingStart', 'https://meet.example.com/')).toBe('prompt');
    expect(grantAt('onLoadingFinish', 'https://meet.example.com/')).toBe('prompt');
    // Until it comes, the other site is still on show.
    expect(grantAt('onLoadingStart', 'https://meet.example/outra')).toBe('prompt');
    expect(grantAt('onLoadingFinish', 'https://meet.example/outra')).toBe('grant');

    tell('onHttpError', { statusCode: 404 });
    tell('onHttpError', { statusCode: 502 });
    tell('onLoadingError', { description: 'ERR_NAME_NOT_RESOLVED' });
    expect(told).toEqual(['loaded', 'loaded', 'Status 502', 'ERR_NAME_NOT_RESOLVED']);
    // The library has a page of its own for this, in English.
    expect(screen.queryByText(/./)).toBeNull();

    // Each is one system's way of saying that it has ended the page, which stays white.
    tell('onContentProcessDidTerminate', {});
    view().onRenderProcessGone({});
    expect(told.slice(4)).toEqual(Array(2).fill('A página foi encerrada pelo aparelho.'));
  },
);

test.each([
  ['android', 'https://a.example/Guia.PDF?v=2', true],
  ['ios', 'https://a.example/Guia.PDF?v=2', false],
  ['android', 'https://a.example/pdf', false],
  ['ios', 'http://a.example/', true],
] as const)('on %s, %s opens outside: %s', async (os, address, isOutside) => {
  phone.os = os;
  // As members have it.
  Object.assign(globalThis, { __DEV__: false });
  const onOutside = jest.fn();
  const page = <WebPage onOutside={onOutside} source={{ address }} />;
  render(page);
  expect(screen.UNSAFE_queryAllByType('RNCWebView' as never)).toHaveLength(isOutside ? 0 : 1);
  expect(onOutside).toHaveBeenCalledTimes(isOutside ? 1 : 0);
  await waitFor(() => expect(opened()).toEqual(isOutside ? [[address, 'text']] : []));
});

test('on Android a site fetches its own PDF, for it alone knows who has signed in there', async () => {
  phone.os = 'android';
  const { tell } = viewOf(<WebPage source={{ address: ROOM }} />);
  tell('onLoadingFinish', { url: ROOM });
  tell('onShouldStartLoadWithRequest', { url: `${ROOM}/boleto.pdf`, lockIdentifier: 7 });
  expect(mayLoad).toHaveBeenLastCalledWith(true, 7);
  expect(opened()).toEqual([]);
});

test('a page that leads elsewhere before anything shows says so, and a later link does not', () => {
  const onOutside = jest.fn();
  const { tell } = viewOf(
    <WebPage
      mayLoad={(next) => !next.includes('whatsapp')}
      onOutside={onOutside}
      source={{ address: ROOM }}
    />,
  );
  const follow = () =>
    tell('onShouldStartLoadWithRequest', {
      url: 'https://api.whatsapp.com/send',
      lockIdentifier: 7,
    });
  follow();
  expect(onOutside).toHaveBeenCalledTimes(1);
  tell('onLoadingFinish', { url: ROOM });
  follow();
  expect(onOutside).toHaveBeenCalledTimes(1);
  expect(mayLoad).toHaveBeenLastCalledWith(false, 7);
});

test('only Androids are asked for the camera before a page with file fields', async () => {
  const asked = async (os: 'android' | 'ios') => {
    phone.reset();
    phone.os = os;
    render(<WebPage source={{ address: ROOM }} takesPhotos />);
    await act(async () => {});
    return phone.calls('permissions.request').map(({ args }) => args[0]);
  };
  expect(await asked('ios')).toEqual([]);
  expect(await asked('android')).toEqual(['camera']);
});

test.each([
  ['https://meet.example/outra', true, true],
  ['https://meet.example.com/sala', true, false],
  ['https://meet.example@outro.example/', undefined, false],
  ['http://meet.example/sala', true, false],
  ['https://video.example/', false, true],
  ['intent://x', false, false],
])('a meeting is asked for %s (top frame: %s), and loads it: %s', (url, isTopFrame, loads) => {
  const { tell } = viewOf(<Meeting address={ROOM} onClose={() => {}} />);
  tell('onShouldStartLoadWithRequest', { url, isTopFrame, lockIdentifier: 7 });
  expect(mayLoad).toHaveBeenLastCalledWith(loads, 7);
});

test('a meeting closes when its page says so, which may say what is no JSON', () => {
  const onClose = jest.fn();
  const { tell } = viewOf(<Meeting address={ROOM} onClose={onClose} />);
  const scope = 'jitsi_meet_external_api_0';
  tell('onMessage', { data: `${scope} is no JSON` });
  expect(onClose).not.toHaveBeenCalled();
  tell('onMessage', {
    data: JSON.stringify({ scope, params: { data: { name: 'video-ready-to-close' } } }),
  });
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.root).toBeUndefined();
});
