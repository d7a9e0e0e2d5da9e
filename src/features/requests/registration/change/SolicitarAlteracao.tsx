import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCadastroDocumento, useFaceCheck } from '@/features/identity';
import { LoadContent } from '@/ui/kit/LoadContent';
import { FormAlteracaoCadastral } from '../FormAlteracaoCadastral';
import { LeaveForm } from '../LeaveForm';
import { ResultadoAlteracao } from '../ResultadoAlteracao';
import type { DadosCadastro } from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import { useCadastro } from '../useCadastro';
import type { ValoresCadastro } from '../values';
import { useAlteracaoCadastral } from './useAlteracaoCadastral';

/** Where a member asks to have somebody's registration data changed. */
export function SolicitarAlteracao() {
  const load = useCadastro(useParams<AlteracaoCadastralRoutes, 'SolicitarAlteracao'>().item);
  return (
    <LoadContent load={load} title="Cadastro">
      {/* Opened again for someone else, it has nothing of the first. */}
      {(item) => <Solicitacao item={item} key={item.numero} load={load} />}
    </LoadContent>
  );
}

interface SolicitacaoProps {
  item: DadosCadastro;
  load: ReturnType<typeof useCadastro>;
}

function Solicitacao({ item, load }: SolicitacaoProps) {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const { desbloqueioCartao, positivacao } = useParams<
    AlteracaoCadastralRoutes,
    'SolicitarAlteracao'
  >();
  const { isDemanded } = useCadastroDocumento();
  const asksForFace = usePermission(F.FUNC_ATUALIZACAO_POSITIVACAO) && isDemanded;
  const [held, hold] = useState<ValoresCadastro>();
  const { submit, isSending, isSafe, resposta, closeResposta, uploader } =
    useAlteracaoCadastral(item);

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
    <>
      <FormAlteracaoCadastral
        item={item}
        load={load}
        loading={isSending}
        onSubmit={check}
        submitButton
      >
        <LeaveForm isSafe={isSafe} />
      </FormAlteracaoCadastral>
      {uploader}
      <ResultadoAlteracao
        desbloqueioCartao={desbloqueioCartao}
        onClose={closeResposta}
        resposta={resposta}
      />
    </>
  );
}
