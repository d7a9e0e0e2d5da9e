import { useRef } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCadastroDocumento, useFaceCheck } from '@/features/identity';
import type { FormHandle } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadContent } from '@/ui/kit/LoadContent';
import { FormAlteracaoCadastral } from '../FormAlteracaoCadastral';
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
  const form = useRef<Pick<FormHandle, 'submit'>>(null);
  /** Of the press that is held up by it. */
  const faceCheck = useRef<'begun' | 'passed'>(undefined);
  const { submit, isAutomatic, isSending, isSafe, resposta, closeResposta, uploader } =
    useAlteracaoCadastral(item);

  const [checkFace] = useFaceCheck((screen) =>
    navigation.navigate('AlteracaoCadastralPositivacao', { screen }),
  );

  function check(values: ValoresCadastro) {
    if (!asksForFace || faceCheck.current === 'passed') return submit(values);
    faceCheck.current = 'begun';
    return checkFace();
  }

  useOnce(positivacao, async () => {
    navigation.setParams({ positivacao: undefined });
    if (faceCheck.current !== 'begun') return;
    faceCheck.current = 'passed';
    // The data may have changed since the press, and all of them go out.
    await form.current?.submit();
    faceCheck.current = undefined;
  });

  return (
    <>
      <FormAlteracaoCadastral
        isAutomatic={isAutomatic}
        item={item}
        load={load}
        loading={isSending}
        onSubmit={check}
        ref={form}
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
