/*
 * Answers a questionnaire page by page, changes an answer on the way, and sends it over a
 * connection that fails. The back end has to have taken the answers once, although the member
 * pressed send twice, and the questionnaire has to be gone from the list afterwards.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const REPLY = /\/questionarios\/responder$/;

journey(
  'a questionnaire of every kind of question is answered once over a line that drops',
  async ({ choose, backend, page, press, sees, seesNo, type }) => {
    await press(/^Questionários/);
    await press(/^Hábitos de vida/);
    await press('responder');

    await press('Sim');
    await press('PRÓXIMA');
    await sees('Quantos cigarros por dia?');
    // 'Sim' brought up a further question about cigarettes. Going back and choosing 'Não' has to
    // lead on without it.
    await press('Anterior');
    await press('Não');
    await press('PRÓXIMA');

    await press('Caminhada');
    await press('Outra atividade');
    await type('Outra atividade', 'Dança');
    await press('PRÓXIMA');
    await choose('Sono', 'Mais ou menos');
    await press('PRÓXIMA');
    await choose('Mês e ano');
    await press('PRÓXIMA');
    await type(/^Quer contar/, 'Quero dormir melhor');

    // The line drops before the answers have left, and then before their receipt is here.
    let calls = 0;
    await page.route(REPLY, async (call) => {
      // The first call is dropped before it reaches the back end; a later one is delivered by
      // `fetch` and then has its answer dropped. The app thus never gets an answer to a sending,
      // and still has to show the result after the second press.
      if (++calls > 1) await call.fetch();
      await call.abort();
    });
    await press('ENVIAR');
    await sees('Oops');
    await press('Voltar');
    await press('ENVIAR');
    await sees('Ótimo resultado');
    await press('ver minha orientação');
    await sees(/^Trinta minutos/);

    const taken = backend.log.filter(({ path }) => REPLY.test(path));
    assert.equal(taken.length, 1);
    await press('fechar');
    await press('ir para os questionários');
    await seesNo(/^Hábitos de vida/);
  },
  { as: 'marina' },
);
