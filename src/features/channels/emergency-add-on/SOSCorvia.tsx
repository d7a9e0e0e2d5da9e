import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Load } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { usePull } from '@/ui/kit/usePull';
import { Interesse } from './Interesse';
import { Offer } from './Offer';
import type { SOSCorviaRoutes } from './routes';
import { getSosCorviaParams } from './services';

/** Offers emergency care at an address, and takes the member's interest in it. */
export function SOSCorvia() {
  const navigation = useNavigation<SOSCorviaRoutes>();
  const offer = useLoad(getSosCorviaParams, []);
  const [asksForCep, setAsksForCep] = useState(false);
  const [isSent, setSent] = useState(false);
  const close = () => setAsksForCep(false);

  return (
    <HeaderPage refreshControl={usePull(offer)} title="SOS CORVIA">
      <Load failure={{ title: 'Serviço indisponível no momento.', text: '' }} load={offer}>
        {({ preco, titulo, descricao }) => (
          <>
            <Offer preco={preco} />
            <Button label="TENHO INTERESSE" onPress={() => setAsksForCep(true)} type="green" />
            {descricao ? (
              <Button
                label="MAIS INFORMAÇÕES"
                onPress={() =>
                  navigation.navigate('SOSCorviaSaibaMais', { titulo: titulo ?? '', descricao })
                }
                type="lightGreen"
              />
            ) : null}
          </>
        )}
      </Load>
      <ModalBottom
        header={{ label: 'TENHO INTERESSE' }}
        modal={{ isVisible: asksForCep, onBackdropPress: close }}
      >
        <Interesse closeModalCep={close} openModalSucesso={() => setSent(true)} />
      </ModalBottom>
      <Message
        isVisible={isSent}
        label="OK"
        message="Em breve a Corvia entrará em contato com você."
        onClose={() => setSent(false)}
        title="Solicitação enviada com sucesso!"
      />
    </HeaderPage>
  );
}
