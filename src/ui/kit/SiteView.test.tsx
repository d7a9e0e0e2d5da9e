import { act, renderApp, screen } from '@/testing';
import { SiteView, type SiteViewProps } from './SiteView';

it('stays with a failure though the page of the refusal has loaded too', async () => {
  const site = jest.fn<null, Parameters<SiteViewProps['children']>>(() => null);
  await renderApp(<SiteView>{site}</SiteView>);
  await act(async () => {
    const [{ onError, onLoaded }] = site.mock.lastCall ?? [{}];
    onError?.('Status 502');
    onLoaded?.();
  });
  expect(screen.getByText('Tentar novamente')).toBeVisible();
});
