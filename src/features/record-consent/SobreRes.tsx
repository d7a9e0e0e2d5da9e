import { Text } from '@/ui/Text';

/** Tells what the record holds, to whoever is asked to open it. */
export const SobreRes = () => (
  <Text>
    O <Text look="strong">Registro Eletrônico de Saúde (RES)</Text> armazena suas informações de
    saúde, reunindo seus dados clínicos, resultados de exames e internações.
  </Text>
);
