import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

async function fillIn({ press, type }: Journey, choices: string[], texts: Record<string, string>) {
  for (const choice of choices) {
    await press(choice);
    await press('Selecionar');
  }
  for (const [field, text] of Object.entries(texts)) await type(field, text);
  await press('salvar');
}

journey(
  'occurrences of the late evening stay where they are, edited twice, and out of another contract',
  async (member) => {
    const { backend, press, sees, type } = member;
    const add = async (kind: string) => {
      await press('Adicionar');
      await press(kind);
    };
    const fall = ['Como houve a queda?', 'Onde foi a queda?', 'O que foi feito?'];
    const wound = ['O que aconteceu?', 'Onde foi o ferimento?'];

    await press('Ocorrências');
    await add('Queda');
    await fillIn(member, ['Dia', ...fall, ...wound], { Horário: '2315' });
    await add('Internamento');
    await fillIn(member, ['Dia'], { Local: 'Hospital da Serra', Motivo: 'Febre' });

    for (const motivo of ['Febre alta', 'Febre e dor']) {
      await press('Editar Internamento');
      await type('Motivo', motivo);
      await press('salvar');
      await sees('Adicionar');
    }
    const days = backend.log
      .filter(({ method, path }) => /POST|PUT/.test(method) && path.endsWith('timeline'))
      .map(({ body }) => (body as { data: string }).data);
    assert.equal(new Set(days).size, 2);

    await press('Voltar');
    await press('Perfil');
    await press('Trocar');
    await press(/Contrato 222/);
    await sees('Rui Prado');
    await press('Voltar');
    await press('Ocorrências');
    await sees('Nenhuma ocorrência encontrada');
  },
  {
    as: 'marina',
    phone: (phone) => phone.clock.set(new Date(Date.now() - 86_400_000).setHours(23, 30)),
  },
);
