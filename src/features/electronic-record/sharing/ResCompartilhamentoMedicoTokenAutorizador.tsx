import { useState } from 'react';
import { MASKS } from '@/core/config';
import { TextInput } from '@/forms/TextInput';
import { Text } from '@/ui/Text';
import { Autorizador } from './Autorizador';
import { compartilharPorToken, FALHA_TOKEN } from './services';

/** Opens the record to the doctor whose token the member types. */
export function ResCompartilhamentoMedicoTokenAutorizador() {
  const [token, setToken] = useState('');
  return (
    <Autorizador
      failure={FALHA_TOKEN}
      field={
        <TextInput
          keyboardType="numeric"
          label="Insira o token"
          labelHighlight
          mask={MASKS.COMPARTILHAMENTO_MEDICO_TOKEN}
          onChange={(digits) => setToken(String(digits))}
          value={token}
        />
      }
      share={(hours) => compartilharPorToken(token, hours)}
    >
      <Text look="instruction">
        Você receberá o token através do médico que está prestando o seu atendimento.
      </Text>
    </Autorizador>
  );
}
