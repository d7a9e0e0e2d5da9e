/*
 * Drives a member through two notices of plan use: the first is recognised, rated and commented
 * on, the second is disowned. The back end fails the first sending, and the retry has to carry the
 * same body, comment included. Both outcomes are then looked up in the list of notices.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  "a member rates one use and disowns another in the home's pop-up, past a failure",
  async ({ backend, page, press, reopen, sees, seesNo, type }) => {
    // The first start belongs to the campaign.
    await press('FECHAR');
    await reopen();
    await press('Avaliar atendimento');
    await press('Sim, eu reconheço');
    await press('9 estrelas');
    await press('Sim');
    await type('Deixe seu comentário', 'Muito atencioso');

    const path = '/beneficiario/app/v1/notificacao/avaliacao/11/evento/1';
    backend.answer({ method: 'POST', path, status: 500 });
    await press('Enviar avaliação');
    await sees('Oops');
    await seesNo('Avalie o atendimento');
    await press('Voltar');
    await press('Enviar avaliação');
    await sees('Obrigado!');
    await press('Ok');
    // The log holds the refused call too, in order of arrival: the first match is the one answered
    // with 500, the second is the retry.
    const [refused, taken] = backend.log.filter((call) => call.path.endsWith(path));
    assert.match(JSON.stringify(taken?.body), /Muito atencioso/);
    assert.deepEqual(taken?.body, refused?.body);

    await sees(/^Hemograma/);
    await press('Não reconheço esse atendimento');
    await press('Eu não reconheço');
    await seesNo('Avalie o atendimento');

    await press('Ver Mais');
    await press(/^Notificações de uso do plano/);
    await page.getByRole('button', { name: /^Consulta em consultório.*Avaliado$/i }).waitFor();
    await page.getByRole('button', { name: /^Hemograma.*Não Reconhecido$/i }).waitFor();
  },
  { as: 'avisos' },
);
