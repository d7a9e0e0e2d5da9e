import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { back, press, renderApp, screen, type, waitFor } from '@/testing';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { ConsentTerm } from './ConsentTerm';
import { Form } from './Form';

function Contact() {
  const navigation = useNavigation();
  const [isVisible, setVisible] = useState(false);
  const [isAsking, setAsking] = useState(true);
  return (
    <>
      <Text onPress={() => setVisible(true)}>open</Text>
      <ModalBottom header={{ label: 'Contato' }} modal={{ isVisible }}>
        {isAsking && (
          <Form
            campos={[{ type: 'text', field: 'nome', props: { label: 'Nome' } }]}
            initialState={{ nome: 'Ana' }}
          />
        )}
        <Text onPress={() => setAsking(!isAsking)}>next</Text>
        <Text onPress={() => navigation.navigate('Perfil')}>cover</Text>
        <Text onPress={() => setVisible(false)}>close</Text>
      </ModalBottom>
    </>
  );
}

const name = async () => (await screen.findByLabelText('Nome')).props.value;
const gone = () => waitFor(() => expect(screen.queryByLabelText('Nome')).toBeNull());

it('finds its entries after a page has covered its sheet, but begins afresh once that was closed or is about another', async () => {
  await renderApp(<Contact />, { as: 'marina', routes: ['Perfil'] });
  await press('open');
  await type('Nome', 'Bia');
  await press('cover');
  await gone();
  await back();
  expect(await name()).toBe('Bia');

  await press('close');
  await gone();
  await press('open');
  expect(await name()).toBe('Ana');

  await type('Nome', 'Bia');
  await press('next');
  await press('next');
  expect(await name()).toBe('Ana');
});

function Term() {
  const [termo, setTermo] = useState('Primeira versão');
  return (
    <ConsentTerm isSending={false} onAccept={jest.fn()} onClose={jest.fn()} termo={termo} visible>
      <Text onPress={() => setTermo('Segunda versão')}>renew</Text>
    </ConsentTerm>
  );
}

it('asks anew whether a term was read, once it says something else', async () => {
  await renderApp(<Term />, { as: 'marina' });
  await press('Eu li e aceito os termos acima');
  await screen.findByText('Aceitar');
  await press('renew');
  await screen.findByText('Segunda versão');
  expect(screen.queryByText('Aceitar')).toBeNull();
});
