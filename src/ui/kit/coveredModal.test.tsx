import { useEffect, useState } from 'react';
import { openFromAnywhere } from '@/core/navigation';
import { act, advance, back, renderApp, screen, waitFor } from '@/testing';
import { Text } from '../Text';
import { Modal } from './Modal';

const onModalHide = jest.fn();
const owner = { hide: () => {} };

function Owner() {
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    owner.hide = () => setVisible(false);
  }, []);
  return (
    <Modal isVisible={isVisible} modalProps={{ onModalHide }} name="Janela">
      <Text>pergunta</Text>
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
