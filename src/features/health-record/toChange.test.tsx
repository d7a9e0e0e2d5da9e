/*
 * Checks that a form which was open while another phone saved the same record sends both changes
 * together. Each case names a page, the way into its form, one change, the record as the other
 * phone left it and the body that must go out. One shared test runs them all: it opens and changes
 * the form, lets a refresh fail, puts the newer record in place and saves. The form must therefore
 * fetch that record when it saves, and lay only the member's own change over it.
 */
import type { Routes } from '@/core/navigation';
import { HOUR } from '@/core/util/durations';
import { away, backend, choose, press, renderApp, screen, type, waitFor } from '@/testing';

const Z = '/zelora/app/v3';

/**
 * The fall as the form first sees it. The newer record differs from it in "valor" alone, the
 * member's change in "localQueda" alone, so each can be told apart in what is sent.
 */
const fall = {
  ...{ id: 7, atributo: 'queda', data: '2026-03-01T12:00:00', valor: 'escorrego' },
  camposAtributo: {
    localQueda: 'em_casa',
    acaoTomada: 'nada',
    tipoLesao: 'ferimento',
    localLesao: 'cabeca',
  },
};

const answer = (path: string, body: object) => backend.answer({ method: 'GET', path, body });

/**
 * One case of the test. The path is that of the list which the page loads, and the back end's
 * answers are swapped there.
 */
interface Road {
  what: string;
  route: keyof Routes;
  path: string;
  /** What its list shows, unless that is the back end's own. */
  was?: object;
  /**
   * Leads from the page to the form; the shared test then waits for its save button.
   */
  open: () => Promise<void>;
  change: () => Promise<void>;
  /**
   * What the back end answers by the time of saving, and below it the part of the body that is
   * checked.
   */
  now: object;
  sent: object;
}

it.each<Road>([
  {
    what: 'an emergency contact',
    route: 'ContatosEmergenciaPerfil',
    path: `${Z}/contatos-emergencia`,
    async open() {
      await press('Ana Maria Souza');
      await press('Editar Ana Maria Souza');
    },
    change: () => type('Celular', '27911112222'),
    now: {
      list: [{ id: 'c1', nome: 'Ana Lima', contatos: [{ tipo: 'fixo', numero: '2733334444' }] }],
    },
    sent: {
      nome: 'Ana Lima',
      contatos: [
        { tipo: 'fixo', numero: '2733334444' },
        { tipo: 'celular', numero: '27911112222' },
        { tipo: 'consultorio_outro' },
      ],
    },
  },
  {
    what: 'a section of the health profile',
    route: 'AtributosPerfilSaude',
    path: `${Z}/atributos-perfil-saude`,
    open: () => press('Exames'),
    change: () => choose('Faixa de pressão arterial', 'Não sei'),
    now: { historicoExames: { tipoSanguineo: 'tipo_sanguineo_a_negativo' } },
    sent: {
      tipoSanguineo: 'tipo_sanguineo_a_negativo',
      faixaPressaoArterial: 'faixa_pressao_arterial_nao_sei',
    },
  },
  {
    what: 'an allergy',
    route: 'AtributosPerfilSaude',
    path: `${Z}/atributos-perfil-saude`,
    async open() {
      await press('Alergias');
      await press('Editar Penicilina');
    },
    // Only the remark is the member's own. Category, allergy and what to do must come from the
    // newer record, though the form was opened on penicillin.
    change: () => type('Observações', 'Desde criança'),
    now: {
      alergias: [
        {
          ...{ id: 'a1', atributo: 'alergia_insetos', valor: 'alergia_insetos_abelha' },
          ...{ reacaoAlergica: 'sim', condutaReacao: 'Adrenalina' },
        },
      ],
    },
    sent: {
      ...{ atributo: 'alergia_insetos', valor: 'alergia_insetos_abelha' },
      ...{ condutaReacao: 'Adrenalina', observacoes: 'Desde criança' },
    },
  },
  {
    what: 'an occurrence',
    route: 'HistoricoOcorrencias',
    path: `${Z}/timeline`,
    was: { list: [fall] },
    open: () => press(/^Editar Queda/),
    change: () => choose('Onde foi a queda?', 'Fora de casa'),
    now: { list: [{ ...fall, valor: 'tropeco' }] },
    sent: {
      ...{ id: 7, data: '2026-03-01T12:00:00.000Z', valor: 'tropeco' },
      camposAtributo: { ...fall.camposAtributo, localQueda: 'fora_de_casa' },
    },
  },
])('$what goes out with what another phone has saved', async ({ route, path, ...road }) => {
  if (road.was) answer(path, road.was);
  await renderApp(route, { as: 'marina' });
  await road.open();
  await screen.findByText(/^salvar$/i);
  await road.change();
  // There is no line, and then there is one again.
  backend.answer({ method: 'GET', path, status: 500 });
  // Coming back after two hours makes the page refresh, and that refresh meets the failure set
  // above.
  await away(2 * HOUR);
  await screen.findByText(/^Não foi possível atualizar/);
  // Set only once the failure is on the screen. Earlier, the refresh could have brought the newer
  // record into the form, and the save would prove nothing.
  answer(path, road.now);
  await press(/^salvar$/i);
  // Some forms save with POST and others with PUT, so the latest of either counts. Fields beyond
  // the expected ones are allowed, but lists must have the same length.
  await waitFor(() =>
    expect(backend.log.findLast(({ method }) => /POST|PUT/.test(method))?.body).toMatchObject(
      road.sent,
    ),
  );
});
