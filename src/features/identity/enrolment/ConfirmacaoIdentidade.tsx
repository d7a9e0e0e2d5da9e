/*
 * Decides what a member sees about proving who they are: the notice for those blocked, the
 * instructions for sending a document, or the word that it is done. The record in the store picks
 * between blocked and not; route parameters and the loaded enrolment settle the rest.
 * PositivarDocumento leads back here after a successful photo, with lacksRecord set if the app is
 * still waiting for the updated record.
 */
import { StyleSheet, View } from 'react-native';
import { useBackPress, useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { followRecord, signOut } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { useGoBack } from '@/ui/kit/useGoBack';
import { space } from '@/ui/theme';
import { useCadastroDocumento } from '../checkin/useCadastroDocumento';
import type { ConfirmacaoRoutes } from '../routes';
import { isDue } from '../services';
import { InformationCard } from '../steps/InformationCard';
import { InstrucaoDocumento } from '../steps/InstrucaoDocumento';
import { AprovacaoPendente } from './AprovacaoPendente';
import { useIsBlocking } from './useIsBlocking';

const VENCIDO =
  'Sua atualização cadastral expirou. Precisamos de uma foto de um documento de identificação (RG ou CNH)';

/** Whether the cooperative knows who the member is, and the way to show it. */
export function ConfirmacaoIdentidade() {
  // Blocked members never mount Enrolment, so its loads don't start for them.
  const isBlocked = useUsuario()?.bloqueadoPorTentativasPositivacao;
  return isBlocked ? <AprovacaoPendente /> : <Enrolment />;
}

function Enrolment() {
  const isBlocking = useIsBlocking();
  const goBack = useGoBack();
  const leave = isBlocking ? signOut : goBack;
  useBackPress(leave);

  return (
    <Content onBackPress={leave} title="Verificação de segurança">
      <Situation />
    </Content>
  );
}

/**
 * The condition describes the record being waited for: one in which the enrolment is no longer
 * due.
 */
const loadRecord = () => followRecord((record) => !isDue(record));

function Situation() {
  const { acessoInicial, lacksRecord } = useParams<ConfirmacaoRoutes, 'ConfirmacaoIdentidade'>();
  // acessoInicial goes in as isBlocking, so an error status from the service still lets the
  // instructions appear.
  const { isDemanded, load, cadastroRealizado } = useCadastroDocumento(acessoInicial);
  // Once stored it opens the app, and nobody has to take the photos again.
  const record = useLoad(loadRecord, lacksRecord && []);
  const isExpired = useUsuario()?.situacaoCadastroDocumento === 'VENCIDO';

  if (!isDemanded) {
    return (
      <EmptyState
        text="Sua cooperativa não pede o reconhecimento facial"
        title="Você não precisa confirmar sua identidade"
      />
    );
  }
  // With lacksRecord the content waits for the record instead of the enrolment. On the first
  // access Done is not shown even if the enrolment exists, so an expired document can be sent
  // again.
  return (
    <Load<unknown>
      load={lacksRecord ? record : load}
      skeleton={<Skeleton blocks={[{ height: 80 }]} />}
    >
      {() =>
        cadastroRealizado && !acessoInicial ? (
          <Done />
        ) : (
          <InstrucaoDocumento title={acessoInicial && isExpired ? VENCIDO : undefined} />
        )
      }
    </Load>
  );
}

const Done = () => (
  <View style={styles.done}>
    <svgIcons.IconUserSelfieOk height={75} width={75} />
    <View style={styles.card}>
      <InformationCard text="Confirmação de identidade realizada" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: space.xl, paddingTop: space.m },
  card: { alignSelf: 'stretch' },
});
