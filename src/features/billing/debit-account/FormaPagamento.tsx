import { StyleSheet } from 'react-native';
import { useLoadByKey, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import type { BoletosRoutes } from '../routes';
import { camposConta } from './camposConta';
import { ModalSolicitacaoEnviada } from './ModalSolicitacaoEnviada';
import { ModalTermoContaDebito } from './ModalTermoContaDebito';
import { NotLoaded } from './NotLoaded';
import { getInstituicoesFinanceiras, type InstituicaoFinanceira } from './services';
import { useAlteracaoConta } from './useAlteracaoConta';

const optionsOf = (banks: InstituicaoFinanceira[] = []) =>
  banks
    .filter(({ debitoConta }) => debitoConta)
    .map(({ codigo, descricao }) => ({ label: descricao ?? codigo, value: codigo }));

/** Asks the cooperative to debit another account. */
export function FormaPagamento() {
  const { cartao } = useParams<BoletosRoutes['FormaPagamento']>();
  const banks = useLoadByKey(useSingular()?.codigo ?? '', getInstituicoesFinanceiras);
  const { askConsent, isSending, consent, confirmation } = useAlteracaoConta(cartao);
  const [retry, isRetrying] = usePress(async () => success(await banks.reload()));

  return (
    <Content title="Alterar forma de pagamento">
      {(banks.error || isRetrying) && (
        <NotLoaded
          isRetrying={isRetrying}
          onRetry={retry}
          style={styles.above}
          text="Não foi possível carregar a lista de bancos"
        />
      )}
      {banks.isLoading && !isRetrying ? (
        <Loading color={colors.green} size="large" style={flex} />
      ) : (
        <Form
          campos={[
            {
              type: 'select',
              field: { name: 'instituicao', required: true },
              props: { label: 'Banco', options: optionsOf(banks.data) },
            },
            camposConta('Conta'),
          ]}
          header={
            <Text look="instruction" style={styles.above}>
              Você pode solicitar a alteração de conta, que logo atualizamos.
            </Text>
          }
          onSubmit={askConsent}
          submitButton={{ label: 'Solicitar alteração', loading: isSending }}
        />
      )}
      <ModalTermoContaDebito {...consent} isSending={isSending} />
      <ModalSolicitacaoEnviada {...confirmation} />
    </Content>
  );
}

const styles = StyleSheet.create({ above: { marginBottom: space.m } });
