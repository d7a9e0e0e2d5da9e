/*
 * Lists what a plan-use notice records, from its status tag and the person down to provider, date,
 * quantity and procedure. It is display only: `small` is passed on to the plain rows, but not to
 * the highlighted name.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords as capitalized } from '@/core/format';
import { nameOf } from '@/core/member';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { space } from '@/ui/theme';
import type { NotificacaoUso } from './notificacao';
import { Status } from './Status';

/** What was recorded of a use. */
export function DetalheUso({
  notificacao,
  small,
}: {
  notificacao: NotificacaoUso;
  small?: boolean;
}) {
  const { prestador, endereco, data, qtd, tipoEvento, tabela, evento, desc } = notificacao;
  // Empty parts are dropped before joining, so a missing address leaves no bare brackets: "ana
  // lima" with "rua sete" gives "Ana Lima (Rua Sete)". The code row works likewise, "22" and
  // "40302040" giving "22 - 40302040".
  const provider = [capitalized(prestador?.nome), endereco && `(${capitalized(endereco)})`];

  return (
    <View>
      <Status notificacao={notificacao} />
      <InfoDestaque label="Para:" styles={styles.person} value={nameOf(notificacao)} />
      <InfoItem label="Médico(a):" small={small} value={provider.filter(Boolean).join(' ')} />
      <InfoItem label="Data:" small={small} value={data} />
      <InfoItem label="Quantidade:" small={small} value={qtd} />
      <InfoItem label="Tipo:" small={small} value={tipoEvento} />
      <InfoItem
        label="Código:"
        small={small}
        value={[tabela, evento].filter(Boolean).join(' - ')}
      />
      <InfoItem label="Descrição:" showBorderBottom={false} small={small} value={desc} />
    </View>
  );
}

const styles = StyleSheet.create({ person: { marginVertical: space.xs } });
