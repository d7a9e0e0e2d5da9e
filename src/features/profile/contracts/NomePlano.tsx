import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';

/** Any larger, a word such as "COPARTICIPATIVO" would break in two between a row's controls. */
export const NomePlano = ({ nome }: { nome: Maybe<string> }) =>
  nome ? (
    <Text look="heading" maxFontSizeMultiplier={1.3}>
      {nome}
    </Text>
  ) : null;
