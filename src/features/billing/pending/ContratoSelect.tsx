import { useState } from 'react';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalOptionAvatar } from '@/ui/kit/ModalOptionAvatar';
import { UserCard } from '@/ui/kit/UserCard';
import type { ContratoBoleto } from '../services';

interface ContratoSelectProps {
  contratos: ContratoBoleto[];
  contrato: ContratoBoleto;
  onChange: (contrato: ContratoBoleto) => void;
}

const numberLine = ({ numero }: ContratoBoleto) => (numero ? `Contrato: ${numero}` : undefined);

/** Whose bills are shown, and the way to those of another contract. */
export function ContratoSelect({ contratos, contrato, onChange }: ContratoSelectProps) {
  const [isChoosing, setChoosing] = useState(false);

  function choose(chosen: ContratoBoleto) {
    setChoosing(false);
    onChange(chosen);
  }

  return (
    <>
      <UserCard
        cardNumber={numberLine(contrato)}
        description={contrato.produto}
        name={contrato.nomeTitular}
        onPress={contratos.length > 0 ? () => setChoosing(true) : undefined}
        type="select"
      />
      <ModalBottom
        header={{ label: 'CONTRATOS' }}
        modal={{ isVisible: isChoosing, onBackdropPress: () => setChoosing(false) }}
      >
        {contratos.map((each, index) => (
          <ModalOptionAvatar
            borderBottom={index < contratos.length - 1}
            description={[each.produto, numberLine(each)].filter(Boolean).join('\n')}
            key={each.numero ?? ''}
            label={each.nomeTitular ?? ''}
            name={each.nomeTitular ?? ''}
            onPress={() => choose(each)}
          />
        ))}
      </ModalBottom>
    </>
  );
}
