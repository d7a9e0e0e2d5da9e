import { useState } from 'react';
import { useInView, useIsCovered } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { useSending } from '@/forms/attachments/useSending';
import { orTell } from '../orTell';
import type { DadosCadastro, RespostaAlteracaoCadastral } from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import {
  type Alteracao,
  CHANGE_FAILED,
  isRegisterDown,
  salvarDados,
  salvarDadosAnexoIntegracao,
} from '../services';
import { useIsExamined } from '../situacao';
import type { ValoresCadastro } from '../values';
import { alteracoesCamposAnexos } from './alteracoesCamposAnexos';

const DOCUMENTS_MISSING =
  'Faltam os documentos da sua alteração de cadastro. Abra a solicitação em “Cadastro” para enviá-los.';

const toStaff = (values: Alteracao) => orTell(salvarDados(values), CHANGE_FAILED, isRegisterDown);
const toRegister = (values: Alteracao) => salvarDadosAnexoIntegracao(values, []);

/** Sends a change on the way that the cooperative has for it, or leads on to its documents. */
export function useAlteracaoCadastral(item: DadosCadastro) {
  const { desbloqueioCartao } = useParams<AlteracaoCadastralRoutes, 'SolicitarAlteracao'>();
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const isInView = useInView();
  const isCovered = useIsCovered();
  const isExamined = useIsExamined();
  const isAutomatic = !isExamined && Boolean(item.camposAnexos?.length);
  // Null once it has been read.
  const [resposta, setResposta] = useState<RespostaAlteracaoCadastral | null>();

  /** The request whose documents are still to come, if staff ask for any. */
  const documentsOf = ({ solicitacaoAnalise }: RespostaAlteracaoCadastral) =>
    isExamined && solicitacaoAnalise?.anexos?.length ? solicitacaoAnalise : undefined;

  const sending = useSending({
    create: isAutomatic ? toRegister : toStaff,
    taken(answer: RespostaAlteracaoCadastral) {
      const needsDocuments = documentsOf(answer) !== undefined;
      if (!needsDocuments) setResposta(answer);
      if (isInView()) return;
      if (needsDocuments) say('warning', DOCUMENTS_MISSING);
      else say('success', 'Sua alteração de cadastro foi enviada.');
    },
    done(answer: RespostaAlteracaoCadastral) {
      const solicitacaoAnalise = documentsOf(answer);
      if (!solicitacaoAnalise) return;
      const { nome } = item;
      navigation.navigate('AnexarDocumentos', { solicitacaoAnalise, nome, desbloqueioCartao });
    },
  });

  const { send, isSending, uploader } = sending;

  function submit(values: ValoresCadastro) {
    const camposAnexos = isAutomatic ? alteracoesCamposAnexos(item, values) : [];
    if (camposAnexos.length === 0) return send({ ...values, desbloqueioCartao });
    navigation.navigate('AnexarDocumentosIntegracao', { form: values, item, camposAnexos });
  }

  return {
    submit,
    isAutomatic,
    isSending,
    resposta,
    // Who comes back from the documents may still change what was asked for.
    isSafe: isCovered ? sending.isSafe : isSending || resposta !== undefined,
    closeResposta: () => setResposta(null),
    uploader,
  };
}
