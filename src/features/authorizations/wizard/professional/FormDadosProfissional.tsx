import { useRef, useState } from 'react';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useAppSelector } from '@/core/store';
import { Form, type FormHandle } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { getSolicitante, type ProfissionalEncontrado } from '../../releases/services';
import type { ProfissionalSolicitante } from '../record';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { ModalNomeProfissional } from './ModalNomeProfissional';
import { camposOf, firstRegistro, isFilled, isSameRegistro, type Registro } from './registro';

interface Question {
  registro: Registro;
  found?: ProfissionalEncontrado;
}

/** Who asked for the procedures. The directory knows doctors; any other name is typed. */
export function FormDadosProfissional() {
  const { dados, footer, handOn } = useStep('FormDadosProfissional');
  const { singular } = dados;
  const ownUf = useAppSelector(({ beneficiario }) => beneficiario.singular?.uf);
  const form = useRef<FormHandle>(null);
  const [isReady, setReady] = useState(false);
  const [named, setNamed] = useState(dados.solicitante);
  const [question, setQuestion] = useState<Question>();
  const [isAsking, setAsking] = useState(false);

  const [lookUp, isLookingUp] = usePress(
    async ({ conselho, conselhoNumero, conselhoUf }: Registro) =>
      conselho === 'CRM' && singular?.codigoSingular
        ? getSolicitante(conselhoNumero, conselhoUf, singular.codigoSingular)
        : success<ProfissionalEncontrado>({}),
    {
      done(answer, registro) {
        setQuestion({ registro, found: answer.crm && answer.nome ? answer : undefined });
        setAsking(true);
      },
    },
  );

  function confirm({ nome, codigoPrestador, codigoSingular }: ProfissionalEncontrado) {
    if (!question || !nome) return;
    const solicitante: ProfissionalSolicitante = {
      ...question.registro,
      nome,
      codigoPrestador,
      singularPrestador: codigoSingular,
    };
    setNamed(solicitante);
    handOn({ solicitante });
  }

  return (
    <Content
      footer={
        <StepsFooter
          {...footer}
          disabled={!isReady}
          loading={isLookingUp}
          onPress={() => form.current?.submit()}
        />
      }
      title="Dados do profissional"
    >
      <StepIntro text="Preencha os dados do profissional que solicitou o(s) procedimento(s)" />
      <Form
        campos={camposOf(singular)}
        initialState={firstRegistro(dados, ownUf)}
        onChange={(registro) => setReady(isFilled(registro))}
        onSubmit={lookUp}
        ref={form}
      />
      <ModalNomeProfissional
        nome={isSameRegistro(named, question?.registro) ? named?.nome : undefined}
        onConfirm={confirm}
        onHide={() => setAsking(false)}
        solicitante={question?.found}
        visible={isAsking}
      />
    </Content>
  );
}
