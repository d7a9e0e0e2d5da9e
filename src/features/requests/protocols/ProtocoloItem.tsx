import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Fact } from '@/ui/kit/Fact';
import { TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { getTagType, type Protocolo } from './records';

interface ProtocoloItemProps {
  protocolo: Protocolo;
  onPress: () => void;
}

export const motivoOf = ({ motivo, categoria }: Protocolo) =>
  [motivo, categoria].filter(Boolean).join(' > ');

export function ProtocoloItem({ protocolo, onPress }: ProtocoloItemProps) {
  const { tipo, status } = protocolo;
  const situation = protocolo.statusDescricao || status;
  return (
    <CardItem onPress={onPress}>
      <Text look="heading" style={TextTransform}>
        {tipo}
      </Text>
      <Text look="detail">{motivoOf(protocolo)}</Text>
      <Fact label="Protocolo" value={protocolo.protocolo} />
      {situation ? <CapsuleTag label={situation} type={getTagType(status)} /> : null}
    </CardItem>
  );
}
