import { useState } from 'react';
import { Form } from '@/forms/Form';
import { HeaderButtonIcon } from '@/ui/kit/HeaderButtonIcon';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { colors } from '@/ui/theme';
import { Ordenacao } from '../situations/solicitacao';
import type { OnChangeFiltro, Pesquisa } from './pesquisa';

const TITLE = 'Ordenar liberações';

const options = [
  { label: 'Data de solicitação', value: Ordenacao.POR_DATA },
  { label: 'Status', value: Ordenacao.POR_STATUS },
];

interface BotaoOrdenacaoListaProps {
  pesquisa: Pesquisa;
  onChange: OnChangeFiltro;
}

export function BotaoOrdenacaoLista({ pesquisa, onChange }: BotaoOrdenacaoListaProps) {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <HeaderButtonIcon
        accessibilityLabel={TITLE}
        color={colors.green}
        name="sort"
        onPress={() => setOpen(true)}
      />
      <ModalBottom
        header={{ label: TITLE }}
        modal={{ isVisible: isOpen, onBackdropPress: () => setOpen(false) }}
      >
        <Form
          campos={[{ type: 'radio', field: 'ordenacao', props: { label: 'Ordenar por', options } }]}
          initialState={{ ordenacao: pesquisa.ordenacao }}
          onSubmit={({ ordenacao }) => {
            setOpen(false);
            onChange('ordenacao', ordenacao ?? pesquisa.ordenacao);
          }}
          submitButton={{ label: 'Ordenar', type: 'green' }}
        />
      </ModalBottom>
    </>
  );
}
