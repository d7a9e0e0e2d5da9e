import { failure, success } from '@/core/http';
import { press, renderApp, screen, toasts, type, waitFor } from '@/testing';
import type { Pergunta } from './records';
import { StepsForm, type StepsFormProps } from './StepsForm';

const perguntas: Pergunta[] = [
  {
    id: 3,
    idQuestionario: 9,
    ordem: 3,
    enunciado: 'O que mais?',
    tipoResposta: 'TEXTO',
    label: '',
  },
  {
    id: 1,
    idQuestionario: 9,
    ordem: 1,
    enunciado: 'Você fuma?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: [
      { id: 5, texto: 'Sim' },
      { id: 6, texto: 'Não' },
    ],
  },
  {
    id: 2,
    idQuestionario: 9,
    ordem: 2,
    enunciado: 'Quantos por dia?',
    tipoResposta: 'NUMERO',
    label: 'Cigarros',
    limiteMaximo: 60,
    listAlternativasVinculadas: [
      { idPergunta: 2, idPerguntaVinculada: 1, idPerguntaAlternativa: 5 },
    ],
  },
];

const onSubmit = jest.fn();
const onClose = jest.fn();
const onDone = jest.fn();

beforeEach(() => {
  for (const call of [onSubmit, onClose, onDone]) call.mockReset();
  onSubmit.mockResolvedValue(success({ ok: true }));
});

const ask = (props: Partial<StepsFormProps<object>> = {}) =>
  renderApp(
    <StepsForm
      onClose={onClose}
      onDone={onDone}
      onSubmit={onSubmit}
      perguntas={perguntas}
      previousButton
      questionario={perguntas}
      title="Hábitos"
      {...props}
    />,
    { as: 'marina' },
  );

async function answer(...steps: (() => Promise<void>)[]) {
  for (const step of steps) {
    await step();
    await press(/^(PRÓXIMA|ENVIAR)$/);
  }
}
const yes = () => press('Sim');
const no = () => press('Não');
const twenty = () => type('Cigarros', '20');
const nothing = () => type('O que mais?', 'Nada');

it('sends only what the last answers lead to, and ends after a yes alone', async () => {
  onSubmit.mockResolvedValueOnce(failure('Sem conexão'));
  await ask();
  expect(screen.getByLabelText('Você fuma?')).toBeVisible();
  await answer(yes, () => type('Cigarros', '80'));
  await screen.findByText('Resposta inválida');
  await answer(twenty);
  await press('Anterior');
  await press('Anterior');
  expect(screen.getByRole('radio', { name: 'Sim' })).toBeChecked();
  await answer(no, nothing);

  const envio = {
    idQuestionario: 9,
    respostas: [
      { idPergunta: 1, resposta: 6 },
      { idPergunta: 3, resposta: 'Nada' },
    ],
  };
  await waitFor(() => expect(toasts()).toEqual(['Sem conexão']));
  expect(screen.getByLabelText('O que mais?')).toHaveDisplayValue('Nada');
  expect(onDone).not.toHaveBeenCalled();

  await press('ENVIAR');
  await waitFor(() => expect(onDone).toHaveBeenCalledWith({ ok: true }));
  expect(onSubmit.mock.calls).toEqual([[envio], [envio]]);
});

it('waits for the term that the answers lead to', async () => {
  const termo = { texto: '<p>Aceito ser acompanhado</p>' };
  onSubmit.mockResolvedValue(success({ ok: { termo } }));
  const onSubmitTerms = jest.fn().mockResolvedValue(success({}));
  onSubmitTerms.mockResolvedValueOnce(failure('Sem conexão'));
  await ask({ onSubmitTerms });
  await answer(no, nothing);
  await screen.findByText('Aceito ser acompanhado');
  await press('Fechar');
  await press('ENVIAR');

  await press('aceitar');
  expect(onSubmitTerms).not.toHaveBeenCalled();
  await press('Li e aceito os termos acima');
  await press('aceitar');
  await waitFor(() => expect(toasts()).toEqual(['Sem conexão']));
  expect(onDone).not.toHaveBeenCalled();
  await press('aceitar');
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(onSubmit.mock.calls.map(([{ respostas }]) => respostas.length)).toEqual([2, 2]);
});

it.each([false, 'false'])('tells a no from a yes: %j', async (ok) => {
  onSubmit.mockResolvedValue(success({ data: { ok } }));
  const onSubmitRejected = jest.fn();
  await ask({ onSubmitRejected, feedback: { type: 'modal', modalText: 'Até logo' } });
  await answer(no, nothing);
  await waitFor(() => expect(onSubmitRejected).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Até logo')).toBeNull();
});

it('asks for as many options as it takes', async () => {
  const several: Pergunta = {
    id: 1,
    idQuestionario: 9,
    enunciado: 'O que você sente?',
    tipoResposta: 'MULTIPLA_ESCOLHA',
    qtdOpcoesObrigatorias: 2,
    listAlternativas: [
      { id: 1, texto: 'Dor' },
      { id: 2, texto: 'Febre' },
    ],
  };
  await ask({ perguntas: [several] });
  await answer(() => press('Dor'));
  await screen.findByText('Selecione ao menos 2 opções.');
  await press('Ok');
  expect(onSubmit).not.toHaveBeenCalled();
  await press('Febre');
  await press('ENVIAR');
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
});

it('reads an amount of the member’s own as it is written, with a comma also on an iPhone', async () => {
  const amount: Pergunta = {
    id: 1,
    idQuestionario: 9,
    enunciado: 'Quantos litros de água por dia?',
    tipoResposta: 'ESCOLHA',
    listAlternativas: [{ id: 1, texto: '2' }],
    possuiOpcaoOutro: true,
    opcaoOutroLegenda: 'Outra quantidade',
    opcaoOutroTipoValidacao: 0,
  };
  await ask({ perguntas: [amount] });
  expect(screen.getByLabelText('Outra quantidade')).toHaveProp('keyboardType', 'decimal-pad');
  await type('Outra quantidade', '1.500');
  screen.getByDisplayValue('1500');
});
