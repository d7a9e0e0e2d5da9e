import { Text } from '@/ui/Text';

/** What somebody is asked to open. */
export const SobreRes = () => (
  <Text>
    O <Text look="strong">Registro Eletrônico de Saúde (RES)</Text> armazena suas informações de
    saúde, reunindo seus dados clínicos, resultados de exames e internações.
  </Text>
);
