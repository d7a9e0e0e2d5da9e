import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { type DadosCadastro, SituacaoAlteracaoCadastral as Situacao } from './records';
import type { AlteracaoCadastralRoutes } from './routes';

/** Staff examine this member's requests. The others' go into the register by themselves. */
export const useIsExamined = () => usePermission(F.FUNC_ATUALIZACAO_CADASTRAL_ANALISE);

const SHOWN: Maybe<number>[] = [
  Situacao.AGUARDANDO_APROVACAO,
  Situacao.ALTERACAO_EM_ANALISE,
  Situacao.ALTERACAO_REPROVADA,
];

/** Whether the latest request still has something to say. */
export const showsRequest = ({ situacao, obs }: DadosCadastro, isExamined: boolean) =>
  SHOWN.includes(situacao) ||
  (!isExamined && situacao === Situacao.ALTERACAO_CANCELADA && Boolean(obs));

/** Opens somebody's data: to be confirmed or only read, else to be changed. */
export function useOpenData() {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  return (item: DadosCadastro) => {
    const isRead = item.validarCadastro || item.editavel !== true;
    navigation.navigate(isRead ? 'DetalheCadastro' : 'SolicitarAlteracao', { item });
  };
}
