import { useState } from 'react';
import { useInView, useLoad, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { getCamposConfirmarDados } from '@/features/sign-in';
import {
  ConfirmarDadosLoading,
  type DadosConfirmados,
  FormConfirmarDados,
  singularOf,
} from '@/features/sign-in/registration';
import { LoadContent } from '@/ui/kit/LoadContent';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { MulticontratoRoutes } from '../../routes';
import { ModalContratoCadastrado } from './ModalContratoCadastrado';
import { type Cadastrado, useCadastroContrato } from './useCadastroContrato';

/** Only who knows the data of a card may add its contract. */
export function ConfirmarDadosContrato() {
  const { cpf, cartao, singular, localizacao } = useParams<MulticontratoRoutes, 'ConfirmarDados'>();
  const navigation = useNavigation<MulticontratoRoutes>();
  const isInView = useInView();
  const cooperative = singularOf(cartao);
  const load = useLoad(getCamposConfirmarDados, [cooperative]);
  const [cadastrado, setCadastrado] = useState<Cadastrado>();

  const close = useLeadOn(() => navigation.navigate('ContratosCadastrados'));
  const [add] = usePress(useCadastroContrato(), {
    taken() {
      if (isInView()) return;
      say('success', 'Contrato cadastrado');
      close();
    },
    done: (added) => setCadastrado(added),
  });

  function submit(dados: DadosConfirmados) {
    logEvent('multicontratos_add_dados_continuar');
    return add({
      ...dados,
      localizacao: localizacao ?? dados.localizacao,
      codigoSingular: singular?.codigo,
    });
  }

  return (
    <LoadContent load={load} skeleton={<ConfirmarDadosLoading />} title="Cadastrar contrato">
      {(campos) => (
        <>
          <Text look="strong" style={{ marginBottom: space.m }}>
            Confirme os dados
          </Text>
          <FormConfirmarDados
            camposConfirmar={campos}
            initialState={{ cpf, cartao }}
            isCardFixed={cartao !== cooperative}
            onSubmit={submit}
          />
          <ModalContratoCadastrado
            cadastrado={cadastrado}
            onClose={() => setCadastrado(undefined)}
          />
        </>
      )}
    </LoadContent>
  );
}
