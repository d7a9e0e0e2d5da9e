import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { among, Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { BoletosRoutes } from '../routes';
import { camposConta } from './camposConta';
import { ofContrato } from './ofContrato';
import { SolicitacaoSent } from './SolicitacaoSent';
import { getInstituicoesFinanceiras, type InstituicaoFinanceira } from './services';
import { useAlteracaoConta } from './useAlteracaoConta';

const optionsOf = (banks: InstituicaoFinanceira[]) =>
  banks
    .filter(({ debitoConta }) => debitoConta)
    .map(({ codigo, descricao }) => ({ label: descricao || codigo, value: codigo }));

/** Asks the cooperative to debit another account. */
export function FormaPagamento() {
  const { cartao, contrato } = useParams<BoletosRoutes, 'FormaPagamento'>();
  const load = useLoad(getInstituicoesFinanceiras, [useSingular()?.codigo ?? '']);
  const { askConsent, isSending, isSafe, consent, confirmation } = useAlteracaoConta(cartao);

  return (
    <LoadContent load={load} title={`Alterar forma de pagamento${ofContrato(contrato)}`}>
      {(banks) => (
        <>
          <Form
            campos={[
              {
                type: 'select',
                field: { name: 'instituicao', required: true, validation: among(optionsOf(banks)) },
                props: { label: 'Banco', options: optionsOf(banks) },
              },
              camposConta('Conta'),
            ]}
            header={
              <Text look="instruction" style={styles.introduction}>
                Você pode solicitar a alteração de conta, que logo atualizamos.
              </Text>
            }
            load={load}
            onSubmit={askConsent}
            submitButton={{ label: 'Solicitar alteração', loading: isSending }}
          >
            <LeaveForm isSafe={isSafe} />
          </Form>
          <ConsentTerm
            {...consent}
            isSending={isSending}
            tickLasts="always"
            titulo="Termo de consentimento"
            // Not every cooperative has such a term, and the account can be changed all the same.
            withoutText="accept"
          />
          <SolicitacaoSent {...confirmation} />
        </>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({ introduction: { marginBottom: space.m } });
