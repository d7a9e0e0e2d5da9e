/*
 * Leads through the questionnaire for joining or leaving a care line, and through the term that
 * leaving may call for. StepsForm calls back at each stage: send delivers the answers and keeps
 * the term in discharge, answerDischarge accepts or refuses it, and goOn picks the next screen.
 * Since goOn goes by discharge, each successful send has to set or clear it.
 */
import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { type Outcome, saysYes, success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { afterDialog } from '@/ui/kit/dialogs';
import { type EnvioQuestionario, TermInviteAction } from '../questions/records';
import { StepsForm } from '../questions/StepsForm';
import { DesligamentoAceitoModal } from './DesligamentoAceitoModal';
import type { ProgramasSaudeRoutes } from './routes';
import {
  getProgramaSaudeSubscriptionForm,
  getProgramaSaudeUnsubscriptionForm,
  handleTermoDesligamentoProgramaSaude,
  type RespostaAdesaoDesligamento,
  sendProgramaSaudeSubscription,
  sendProgramaSaudeUnsubscription,
  type TermoDesligamento,
} from './services';

/** Asks why a member wants to join a care line, or to leave it. */
export function ProgramaSaudeForm() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const { programaSaude } = useParams<ProgramasSaudeRoutes, 'QuestionarioProgramaSaude'>();
  const { id, titulo } = programaSaude;
  // Any other action, even a missing one, gets the questions for joining.
  const isLeaving = programaSaude.acaoPossivel === 'DESLIGAMENTO';
  const questions = useLoad(
    isLeaving ? getProgramaSaudeUnsubscriptionForm : getProgramaSaudeSubscriptionForm,
    [id],
  );
  // The reason for leaving and the version of the term, both sent with the member's answer to it.
  // It stays set after that answer, and goOn relies on this.
  const [discharge, setDischarge] = useState<TermoDesligamento>();
  const [hasLeft, setHasLeft] = useState(false);

  const backToList = () => navigation.navigate('ProgramasSaude');

  async function send(envio: EnvioQuestionario): Promise<Outcome<RespostaAdesaoDesligamento>> {
    logEvent('zl_linhaCuid_form_enviar');
    const answer = isLeaving
      ? await sendProgramaSaudeUnsubscription(id, envio)
      : await sendProgramaSaudeSubscription(id, envio, programaSaude.convite);
    // A failure goes back to the form unchanged, and discharge keeps its earlier value.
    if (!answer.ok) return answer;

    const { ok, data, convite } = answer.data;
    // Not every care line announces that it is left by signing one.
    if (isLeaving && typeof ok === 'object' && ok?.termo) {
      // Here ok is an object that carries the term, not a plain yes or no. The answer is returned
      // whole so that StepsForm receives the term as well.
      const { idMotivoDesligamento, termo } = ok;
      setDischarge({ idMotivoDesligamento, versaoTermo: termo.numeroVersao });
      return answer;
    }
    // Answers given anew may need no term any more.
    setDischarge(undefined);
    // Nothing here could sign any other term: the list says which ones are pending.
    return success({ convite, ok: saysYes(ok), data: { ok: data?.ok } });
  }

  // Makes the handler for one action. Accepting and refusing both send the same discharge, so they
  // speak of the same reason and version.
  const answerDischarge = (action: TermInviteAction) => () =>
    handleTermoDesligamentoProgramaSaude(id, action, discharge);

  function goOn(answer: RespostaAdesaoDesligamento | undefined) {
    // After a term the member first sees the farewell dialog, and only closing that leads to the
    // list. It waits for the form's own dialog to go, so that the two don't meet.
    if (discharge) return afterDialog(() => setHasLeft(true));
    // The list comes first, so that an invitation opens over it and not over a questionnaire
    // already sent.
    backToList();
    if (answer?.convite) return navigation.navigate('ConviteProgramaSaude', answer.convite);
    const wish = isLeaving ? 'desligamento' : 'participação';
    say('success', `Sua solicitação de ${wish} foi enviada.`);
  }

  // Answers that are turned down end in a page of thanks, not in an error, and again the list is
  // put beneath it.
  function thank() {
    backToList();
    navigation.navigate('AgradecimentoProgramaSaude', { programaSaude });
  }

  return (
    <>
      <StepsForm
        load={questions}
        onClose={backToList}
        onDeclineTerms={answerDischarge(TermInviteAction.RECUSAR)}
        onDone={goOn}
        onSubmit={send}
        onSubmitRejected={thank}
        onSubmitTerms={answerDischarge(TermInviteAction.ACEITAR)}
        perguntas={questions.data}
        previousButton
        questionario={questions.data}
        subtitle={titulo}
        title="Linha de Cuidado"
      />
      <DesligamentoAceitoModal
        isVisible={hasLeft}
        next={backToList}
        onClose={() => setHasLeft(false)}
        title={titulo}
      />
    </>
  );
}
