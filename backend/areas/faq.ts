/*
 * Serves the frequent questions and, as a PDF, the attachment that some of them name.
 */
import { json, refusal } from '../answers';
import { pdf } from '../pdf';
import { asMember, type Resource } from '../router';
import { questions } from '../seeds/questions';

export const faq: Resource[] = [
  asMember('GET /singular/app/v1/faq', () => questions),

  // A token in the address counts alone, also beside a good header.
  asMember('GET /singular/app/v1/faq/anexo', ({ world, query: { file, access_token = '' } }) => {
    // Comes before the search, so that without a valid token nobody learns which attachments
    // exist.
    if (!world.session(access_token)?.valid) return json({ error: 'unauthorized' }, 401);
    // Questions without an attachment are passed over first; otherwise a request without `file`
    // would match them, undefined being equal to undefined.
    const question = questions.find(({ anexo }) => anexo && anexo === file);
    if (!question) throw refusal('FAQ-1', 'Anexo não encontrado.', 404);
    return pdf('Prazos de liberação', [
      'Exames simples: na hora',
      'Consultas: até 7 dias úteis',
      'Exames especiais: até 10 dias úteis',
      'Internações programadas: até 21 dias úteis',
    ]);
  }),
];
