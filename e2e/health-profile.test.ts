import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

const SECTIONS = [
  'Condições e hábitos de vida',
  'Histórico de doenças',
  'Histórico de cirurgias',
  'Exames',
  'Medicações em uso',
];

const openSections = ({ phone }: Journey) =>
  phone((phone) => void phone.open('AtributosPerfilSaude'));

/** Answers whatever a section asks by boxes, with the first of them. */
async function fillIn({ page, press, sees }: Journey, section: string) {
  await press(section);
  await sees('salvar');
  for (const boxes of await page.getByRole('radiogroup').all())
    await boxes.getByRole('radio').first().tap();
  const saved = page.waitForResponse(/atributos-perfil-saude\/./);
  await press('salvar');
  assert.equal((await saved).status(), 204);
  await press('Voltar');
}

journey(
  'every section of the health profile is filled in, and another contract shows none of it',
  async (member) => {
    const { press, sees, seesNo } = member;
    await sees('Olá Marina');
    await openSections(member);
    for (const section of SECTIONS) await fillIn(member, section);
    await press('Alergias');
    await sees('Penicilina');
    await press('Voltar');
    await press('Voltar');

    await press('Perfil');
    await press('Trocar');
    await press(/Contrato 222/);
    await sees('Rui Prado');
    await openSections(member);
    await press('Alergias');
    await sees('Nenhuma alergia cadastrada');
    await seesNo('Penicilina');
  },
  { as: 'marina' },
);
