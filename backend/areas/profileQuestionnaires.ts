import { refusal } from '../answers';
import { answerRows, type SentAnswer } from '../questionAnswers';
import { asMember, type Resource } from '../router';
import { profileQuestionnaires as seed } from '../seeds/profileQuestionnaires';

const URL = '/beneficiario/app/v1/questionarios-perfil-saude';

interface Reply {
  idQuestionario: number;
  respostas: SentAnswer[];
}

/** By which members ask for a special care programme. */
export const profileQuestionnaires: Resource[] = [
  asMember(`GET ${URL}`, ({ own }) => ({ list: own(seed) })),

  asMember(`POST ${URL}/responder`, ({ own, fields }) => {
    const { idQuestionario, respostas } = fields<Reply>();
    const questionnaire = own(seed).find(({ id }) => id === idQuestionario);
    if (!questionnaire || !respostas?.length)
      throw refusal('BEN-1', 'Este questionário não está mais disponível.');
    questionnaire.respostas = answerRows(questionnaire.perguntas, respostas);
    questionnaire.respondido = true;
  }),
];
