import { StyleSheet, View } from 'react-native';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { situacaoCores } from './SituacaoTag';

const SITUACOES = [
  { situacao: 1, nome: 'Em análise', texto: 'Solicitação que está em andamento de análise.' },
  { situacao: 2, nome: 'Deferido', texto: 'Solicitação analisada e foi concedida.' },
  { situacao: 4, nome: 'Indeferido', texto: 'Solicitação analisada e teve parecer desfavorável.' },
  {
    situacao: 3,
    nome: 'Parcial',
    texto: 'Solicitação analisada onde uma parte será deferido e outra parte indeferido.',
  },
];

/** What each situation of a request means. */
export const ModalSituacoes = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Message isVisible={visible} onClose={onClose}>
    <View style={styles.entries}>
      {SITUACOES.map(({ situacao, nome, texto }) => (
        <View accessible key={situacao}>
          <CapsuleTag label={nome} type={situacaoCores[situacao]} />
          <Text look="detail">{texto}</Text>
        </View>
      ))}
    </View>
  </Message>
);

const styles = StyleSheet.create({ entries: { gap: space.m } });
