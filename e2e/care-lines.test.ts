import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a member joins a care line by a questionnaire over a line that drops, and leaves the programme',
  async ({ backend, page, press, sees, type }) => {
    await press(/^Linha de Cuidado/);
    await press(/^Coração em dia/);
    await press('QUERO PARTICIPAR');
    await press('Sim');
    await press('PRÓXIMA');
    await type('Sua resposta', 'Há dois anos, com a doutora Ana');
    await press('PRÓXIMA');
    await press('Por telefone');

    // The route stays: as one is taken back, the browser might lose what the app asks next.
    let calls = 0;
    await page.route('**/solicitar-adesao', (call) => (calls++ ? call.continue() : call.abort()));
    await press('ENVIAR');
    await sees('Oops');
    await press('Voltar');
    await press('ENVIAR');
    await sees(/^Coração em dia.*Participando/i);

    await press(/^Coração em dia/);
    await press('DEIXAR DE PARTICIPAR');
    await press('Alcancei o que queria');
    await press('PRÓXIMA');
    await type('Sua resposta', 'Nada, obrigada');
    await press('ENVIAR');
    await sees(/^Coração em dia.*Participei/i);

    const sent = backend.log.filter(({ path }) => path.includes('/solicitar-'));
    assert.deepEqual(
      sent.map(({ path }) => path.split('/').at(-1)),
      ['solicitar-adesao', 'solicitar-desligamento'],
    );
  },
  { as: 'marina' },
);
