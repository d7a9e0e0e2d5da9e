/*
 * Lists the exams of a card and hands out their results as a PDF. Each call goes through `cardOf`
 * with the card it names, and the exams are then worked out anew from the card's number, the
 * shared start and the present time, so nothing is stored here.
 */
import { refusal } from '../answers';
import { cardOf } from '../member';
import { pdf } from '../pdf';
import { asMember, type MemberCall, type Resource } from '../router';
import { examesDe, locaisDeExecucao, tiposDeExame } from '../seeds/exams';
import { countedFrom } from '../seeds/uses';

const E = '/beneficiario/app/v1/exames';

function examsOf(call: MemberCall, cartao: unknown) {
  const { numero } = cardOf(call, cartao, 'EXA-1');
  return examesDe(numero, call.world.shared(countedFrom), call.world.now());
}

function day(text = '') {
  // Checks for eight digits alone, not for a real day. A missing date becomes an empty text and is
  // refused too.
  if (!/^\d{8}$/.test(text)) throw refusal('EXA-2', 'Informe o período dos exames.');
  return text;
}

interface Escolha {
  numeroGuia: string;
  numeroCartao: string;
  /** All that are available when absent. */
  idProcedimentos: string[];
}

export const examResults: Resource[] = [
  asMember(`GET ${E}/{cartao}/tipos`, (call) => {
    // Called for its check alone; the types are the same for every card.
    cardOf(call, call.params.cartao, 'EXA-1');
    return tiposDeExame;
  }),

  asMember(`GET ${E}/{cartao}/locais`, (call) => {
    cardOf(call, call.params.cartao, 'EXA-1');
    return locaisDeExecucao;
  }),

  asMember(`GET ${E}/{cartao}/online`, (call) => {
    const { dataInicial, dataFinal, ...chosen } = call.query;
    const [first, last] = [day(dataInicial), day(dataFinal)];
    // Both ends of the period count. The dates are compared as text, which needs them in the same
    // form with the year first. An absent or empty type or place does not filter, and the three
    // fields used for filtering are left out of the answer.
    return examsOf(call, call.params.cartao)
      .filter(({ realizacao }) => realizacao >= first && realizacao <= last)
      .filter(({ tipo }) => !chosen.tipo || tipo === chosen.tipo)
      .filter(({ local }) => !chosen.local || local === chosen.local)
      .map(({ realizacao, tipo, local, ...exam }) => exam);
  }),

  asMember(`POST ${E}/downloadAll`, (call) => {
    const { numeroGuia, numeroCartao, idProcedimentos } = call.fields<Escolha>();
    const exam = examsOf(call, numeroCartao).find((each) => each.numeroGuia === numeroGuia);
    // An item with a `dataPrevista` has no result to give yet. Without `idProcedimentos` all
    // finished items are taken, but an empty list picks none and ends in the refusal below.
    const results = exam?.itens.filter(
      ({ codigo, dataPrevista }) =>
        !dataPrevista && (!idProcedimentos || idProcedimentos.includes(codigo)),
    );
    // An unknown guide and one with nothing ready get the same answer.
    if (!exam || !results?.length) throw refusal('EXA-3', 'Resultado não encontrado.', 404);
    return pdf('Resultado de exames', [
      `Guia ${exam.numeroGuia} - cartão ${numeroCartao}`,
      `Solicitante: ${exam.nomeSolicitante}`,
      `Execução: ${exam.nomeLocal}`,
      ...results.flatMap(({ codigo, descricao }) => ['', `${codigo} - ${descricao}`, 'Normal']),
    ]);
  }),
];
