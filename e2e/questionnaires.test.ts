import assert from 'node:assert/strict';
import { journey } from './journey';

const REPLY = /\/questionarios\/responder$/;

journey(
  'a questionnaire of every kind of question is answered once over a line that drops',
  async ({ backend, page, press, sees, seesNo, type }) => {
    await press(/^Questionários/);
    await press(/^Hábitos de vida/);
    await press('responder');

    await press('Sim');
    await press('PRÓXIMA');
    await sees('Quantos cigarros por dia?');
    await press('Anterior');
    await press('Não');
    await press('PRÓXIMA');

    await press('Caminhada');
    await press('Outra atividade');
    await type('Outra atividade', 'Dança');
    await press('PRÓXIMA');
    await press('Sono');
    await press('Mais ou menos');
    await press('PRÓXIMA');
    await press('Mês e ano');
    await press('Selecionar');
    await press('PRÓXIMA');
    await type(/./, 'Quero dormir melhor');

    // The request never leaves, and the member is told.
    await page.context().setOffline(true);
    await press('ENVIAR');
    await sees(/conexão|internet/i);
    await page.context().setOffline(false);
    await seesNo('Ótimo resultado');

    // The next one arrives, and its receipt breaks off.
    await page.route(REPLY, async (route) => {
      await route.fetch();
      await route.abort();
    });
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
