import { useState } from 'react';
import { type Routes, useParams } from '@/core/navigation';
import { toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import {
  Flow,
  FotoDocumento,
  IntroFotoDocumento,
  IntroPositivar,
  PositivacaoFacial,
  SelecionarTipoDocumento,
  storeEnrolment,
  useContinueAt,
} from '@/features/identity/flows';
import { Confirm } from '@/ui/kit/Confirm';
import { postPositivacaoDesbloqueio, type RespostaDesbloqueio } from './services';

/** A registration change that the member has to correct. */
const A_CORRIGIR = 5;

/** The screen on which a registration change holds up the unblocking. */
function registrationChange(dadosCadastro: NonNullable<RespostaDesbloqueio['dadosCadastro']>) {
  const { situacao, solicitacaoAnalise = {}, nome = '' } = dadosCadastro;
  return situacao === A_CORRIGIR
    ? { screen: 'CorrigirCadastro', params: { solicitacaoAnalise, nome, desbloqueioCartao: true } }
    : { screen: 'DetalheCadastro', params: { item: dadosCadastro, desbloqueioCartao: true } };
}

/** The face check that unblocks a card. */
function PositivarDesbloqueioCartao() {
  const { numero } = useParams<Routes['DesbloqueioPositivacao']>().cartao;
  const dispatch = useAppDispatch();
  const continueAt = useContinueAt();
  const [unblocked, setUnblocked] = useState<RespostaDesbloqueio['desbloqueio']>();

  function finish({ desbloqueio, dadosDesbloqueio, dadosCadastro }: RespostaDesbloqueio) {
    const isUnblocked = desbloqueio?.cartaoDesbloqueado;
    if (isUnblocked) setUnblocked(desbloqueio);
    if (dadosDesbloqueio) {
      const params = { item: dadosDesbloqueio };
      continueAt('DesbloqueioCartao', { screen: 'FormularioDesbloqueioCartao', params });
    }
    if (dadosCadastro) continueAt('AlteracaoCadastral', registrationChange(dadosCadastro));
    if (!isUnblocked && !dadosDesbloqueio && !dadosCadastro) continueAt('DesbloqueioCartao');
  }

  function leave() {
    dispatch(toast({ type: 'success', message: 'O seu cartão foi desbloqueado!' }));
    continueAt('DesbloqueioCartao');
  }

  return (
    <>
      <PositivacaoFacial
        onFaceScan={async (foto, position) => {
          const outcome = await postPositivacaoDesbloqueio(numero, foto, position);
          if (outcome.ok) dispatch(storeEnrolment(outcome.data));
          return outcome;
        }}
        onFinish={finish}
      />
      <Confirm
        isVisible={unblocked !== undefined}
        message={unblocked?.mensagemProtocolo}
        modal={{ modalProps: { onModalHide: leave } }}
        onCancel={() => setUnblocked(undefined)}
        onConfirm={() => setUnblocked(undefined)}
        showCancelButton={false}
        title={unblocked?.situacaoDesc}
      />
    </>
  );
}

export const DesbloqueioPositivacaoStack = () => (
  <Flow
    steps={{
      IntroFotoDocumento,
      SelecionarTipoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarDesbloqueioCartao,
    }}
  />
);
