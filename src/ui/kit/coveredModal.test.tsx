import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { openFromAnywhere } from '@/core/navigation';
import { phone } from '@/platform/phone';
import { act, advance, back, renderApp, screen, waitFor } from '@/testing';
import { Text } from '../Text';
import { Modal } from './Modal';

const onModalHide = jest.fn();
const owner = { hide: () => {} };
const gone: string[] = [];

function Content({ text }: { text: string }) {
  useLayoutEffect(() => () => void gone.push(text), [text]);
  return <Text>{text}</Text>;
}

function Owner({ children }: { children?: ReactNode }) {
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    owner.hide = () => setVisible(false);
  }, []);
  return (
    <Modal isVisible={isVisible} modalProps={{ onModalHide }} name="Janela">
      <Content text="pergunta" />
      {children}
    </Modal>
  );
}

it('steps aside while its screen is covered, and ends only when its owner says so', async () => {
  async function cover() {
    await screen.findByText('pergunta');
    await act(async () => openFromAnywhere('Home', undefined));
    await waitFor(() =>
      expect(screen.queryByText('pergunta', { includeHiddenElements: true })).toBeNull(),
    );
    await advance(1000);
  }
  await renderApp(<Owner />, { routes: ['Home'] });

  await cover();
  await back();
  await cover();
  expect(onModalHide).not.toHaveBeenCalled();

  await act(async () => owner.hide());
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

it('on an iPhone goes after the one that lies over it, whatever closes them', async () => {
  phone.os = 'ios';
  const nested = (
    <Owner>
      <Modal isVisible name="Termo">
        <Content text="termo" />
      </Modal>
    </Owner>
  );
  await renderApp(nested, { routes: ['Home'] });
  for (const close of [() => openFromAnywhere('Home', undefined), () => owner.hide()]) {
    await screen.findByText('termo');
    gone.length = 0;
    await act(async () => close());
    await waitFor(() => expect(gone).toEqual(['termo', 'pergunta']));
    await back();
  }
});
