import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

async function fillIn(
  { choose, press, type }: Journey,
  choices: string[],
  texts: Record<string, string>,
) {
  for (const choice of choices) {
    await choose(choice);
  }
  for (const [field, text] of Object.entries(texts)) await type(field, text);
  await press('salvar');
}

/** Changes the newest of the kind that the list has turned to. */
async function edit({ page, type, press, sees }: Journey, kind: string, [field, text]: string[]) {
  await page.getByLabel(`Editar ${kind}`).first().tap();
  await type(field as string, text as string);
  await press('salvar');
  await sees('Adicionar');
}

journey(
  'occurrences of the late evening stay where they are, edited twice, and out of another contract',
  async (member) => {
    const { choose, backend, press, type, sees } = member;
    const add = async (kind: string) => {
      await press('Adicionar');
      await press(kind);
    };
    const fall = ['Como houve a queda?', 'Onde foi a queda?', 'O que foi feito?'];
    const wound = ['O que aconteceu?', 'Onde foi o ferimento?'];

    await press('Ocorrências');
    await add('Queda');
    await choose('Dia');
    // The first press after it counts, though what is wrong with it moves the next field.
    await type('Horário', '2575');
    await fillIn(member, [...fall, ...wound], { Horário: '2315' });
    for (const hour of ['2316', '2315']) await edit(member, 'Queda', ['Horário', hour]);
    await press('Perguntas');
    await sees('Onde foi o ferimento?');

    await add('Internamento');
    await fillIn(member, ['Dia'], { Local: 'Hospital da Serra', Motivo: 'Febre' });
    for (const motivo of ['Febre alta', 'Febre e dor'])
      await edit(member, 'Internamento', ['Motivo', motivo]);

    const sent = backend.log
      .filter(({ method, path }) => /POST|PUT/.test(method) && path.includes('/timeline'))
      .map(({ body }) => body as { data: string; camposAtributo: object });
    const [registered, , edited, stay, ...stays] = sent;
    assert.deepEqual({ ...edited, id: 0 }, { ...registered, id: 0 });
    assert.deepEqual(
      [stay?.data, stay?.data],
      stays.map(({ data }) => data),
    );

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
