import { capitalizeFirstLetterOfWords } from '@/core/format';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Fact } from '@/ui/kit/Fact';
import { Text } from '@/ui/Text';
import type { Manifestacao } from './services';

interface ManifestacaoItemProps {
  manifestacao: Manifestacao;
  onPress: () => void;
}

export function ManifestacaoItem({ manifestacao, onPress }: ManifestacaoItemProps) {
  const { protocolo, tipoDemanda, dataHoraConclusao } = manifestacao;
  return (
    <CardItem onPress={onPress}>
      <Fact label="Protocolo" value={protocolo} />
      <Text look="detail">{capitalizeFirstLetterOfWords(tipoDemanda)}</Text>
      {dataHoraConclusao ? (
        <CapsuleTag label={`CONCLUÍDO EM ${dataHoraConclusao}`} type="green" />
      ) : (
        <CapsuleTag label="EM ANDAMENTO" type="orange" />
      )}
    </CardItem>
  );
}
