import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCadastroDocumento, useFaceCheck } from '@/features/identity';
import { Content } from '@/ui/kit/Content';
import { FormAlteracaoCadastral } from '../FormAlteracaoCadastral';
import { LeaveForm } from '../LeaveForm';
import { ResultadoAlteracao } from '../ResultadoAlteracao';
import type { AlteracaoCadastralRoutes } from '../routes';
import type { ValoresCadastro } from '../values';
import { useAlteracaoCadastral } from './useAlteracaoCadastral';

/** Where a member asks to have somebody's registration data changed. */
export function SolicitarAlteracao() {
  const { item } = useParams<AlteracaoCadastralRoutes, 'SolicitarAlteracao'>();
  // Opened again for someone else, it has nothing of the first.
  return <Solicitacao key={item.numero} />;
}

function Solicitacao() {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const { item, desbloqueioCartao, positivacao } = useParams<
    AlteracaoCadastralRoutes,
    'SolicitarAlteracao'
  >();
  const { isDemanded } = useCadastroDocumento();
  const asksForFace = usePermission(F.FUNC_ATUALIZACAO_POSITIVACAO) && isDemanded;
  const [held, hold] = useState<ValoresCadastro>();
  const { submit, isSending, isSafe, resposta, closeResposta, uploader } = useAlteracaoCadastral();

  const [checkFace] = useFaceCheck((screen) =>
    navigation.navigate('AlteracaoCadastralPositivacao', { screen }),
  );

  function check(values: ValoresCadastro) {
    if (!asksForFace) return submit(values);
    hold(values);
    return checkFace();
  }

  useOnce(positivacao, () => {
    navigation.setParams({ positivacao: undefined });
    if (held) void submit(held);
  });

  return (
    <Content title="Cadastro">
      <FormAlteracaoCadastral item={item} loading={isSending} onSubmit={check} submitButton>
        <LeaveForm isSafe={isSafe} />
      </FormAlteracaoCadastral>
      {uploader}
      <ResultadoAlteracao
        desbloqueioCartao={desbloqueioCartao}
        onClose={closeResposta}
        resposta={resposta}
      />
    </Content>
  );
}
