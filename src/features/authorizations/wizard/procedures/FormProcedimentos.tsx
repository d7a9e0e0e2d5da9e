import { useRef } from 'react';
import { Form, type FormHandle } from '@/forms/Form';
import { useComplaint } from '@/forms/useComplaint';
import { Content } from '@/ui/kit/Content';
import type { Procedimento } from '../record';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { verificaLeituraProcedimentosGuiaOCR } from '../switches';
import { useStep } from '../useStep';
import { ListProcedimentos } from './ListProcedimentos';
import { procedimentosOf } from './procedimentos';
import { useUnitWarning } from './useUnitWarning';

function flawOf(list: Procedimento[]) {
  if (list.length === 0) return 'Cadastre os procedimentos listados na sua Guia';
  return list.some(({ erro }) => erro) ? 'Verifique os procedimentos com erro' : undefined;
}

/** The procedures of the guide, typed in by their codes or read from its photos. */
export function FormProcedimentos() {
  const { dados, edit, put, footer, handOn } = useStep('FormProcedimentos');
  const { singular, indicacaoClinica } = dados;
  const form = useRef<FormHandle>(null);
  const { list, ...procedimentos } = procedimentosOf(dados.procedimentos, (next) =>
    put({ procedimentos: next }),
  );
  const { warn, dialog } = useUnitWarning();
  const complain = useComplaint();

  const flaw = flawOf(list);
  const needsIndication = list.some(({ obrigarIndClinica }) => obrigarIndClinica);

  function select(procedimento: Procedimento, index?: number) {
    if (index !== undefined) return procedimentos.replace(index, procedimento);
    const text = procedimentos.isListed(procedimento) && singular?.mensagemSolicitacaoDuplicidade;
    warn('Solicitação duplicada', text, () => procedimentos.add(procedimento));
  }

  function submit({ CIDindicacaoClinica }: { CIDindicacaoClinica?: string }) {
    complain(flaw);
    if (flaw) return;
    const repeats = list.some(({ qtdeSolicitada }) => qtdeSolicitada > 1);
    warn('Solicitação de procedimento', repeats && singular?.mensagemQtdSolicitacoes, () =>
      handOn({ procedimentos: list, indicacaoClinica: CIDindicacaoClinica }),
    );
  }

  return (
    <Content
      footer={
        <StepsFooter
          {...footer}
          disabled={Boolean(flaw) || (needsIndication && !indicacaoClinica)}
          onPress={() => form.current?.submit()}
        />
      }
      title="Dados do procedimento"
    >
      <StepIntro text="Preencha a indicação clínica e adicione os procedimentos conforme listado no pedido médico" />
      <Form
        campos={[
          {
            type: 'text',
            field: { name: 'CIDindicacaoClinica', required: needsIndication },
            props: {
              label: 'CID ou Indicação clínica (Campos 23 e 24 da guia Corvia)',
              placeholder: 'Campos 23 e 24 da guia Corvia',
              returnKeyType: 'done',
            },
          },
        ]}
        draft={{
          data: { CIDindicacaoClinica: indicacaoClinica },
          put: ({ CIDindicacaoClinica }) => put({ indicacaoClinica: CIDindicacaoClinica }),
        }}
        onSubmit={submit}
        ref={form}
      />
      <ListProcedimentos
        // Once confirmed, a line that was read is like one that was typed.
        editarProcedimentos={!edit && verificaLeituraProcedimentosGuiaOCR(singular?.cardapios)}
        onChangeQtdeSolicitada={procedimentos.setQuantity}
        onDelete={procedimentos.remove}
        onSelect={select}
        procedimentos={list}
      />
      {dialog}
    </Content>
  );
}
