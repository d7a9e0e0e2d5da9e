/*
 * Shows one share as a row that can be ended, with details that depend on its status. While
 * activation is awaited, the row offers the access code to copy or to open in a dialog; once under
 * way, it shows the CPF and the expiry instead. The row owns the dialog's state, and each row has
 * its own dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { nameOf } from '@/core/member';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { type Compartilhamento, SituacaoCompartilhamentoCartao } from '../services';
import { copyCodigo, ModalExibirToken } from './ModalExibirToken';
import { Cpf, Row, SmallCapitals } from './Row';

const { AGUARDANDO_ATIVACAO, EM_ANDAMENTO } = SituacaoCompartilhamentoCartao;

interface ItemProps {
  item: Compartilhamento;
}

/** Somebody who was sent an access code. */
export function ItemCompartilhamento({
  item,
  onPressExcluir,
}: ItemProps & { onPressExcluir: () => void }) {
  // The item and the open state in one: a value opens the dialog, undefined closes it. It holds
  // the item as it was when pressed, so a later update of the prop doesn't change an open dialog.
  const [shown, setShown] = useState<Compartilhamento>();
  // With any status other than the two below, just the name and the icon to end the share remain.
  return (
    <Row end={{ label: 'Encerrar compartilhamento', onPress: onPressExcluir }} title={nameOf(item)}>
      {item.codSituacao === AGUARDANDO_ATIVACAO && (
        <ItemAguardandoAtivacao item={item} onPress={() => setShown(item)} />
      )}
      {item.codSituacao === EM_ANDAMENTO && <ItemEmAndamento item={item} />}
      <ModalExibirToken item={shown} onClose={() => setShown(undefined)} />
    </Row>
  );
}

/**
 * The code and its copy button appear only if there is a code, so the dialog can't be opened from
 * here without one.
 */
const ItemAguardandoAtivacao = ({ item, onPress }: ItemProps & { onPress: () => void }) => (
  <>
    <SmallCapitals text={item.descSituacao} />
    {item.tokenAcesso ? (
      <View style={styles.codeLine}>
        <Touchable
          accessibilityLabel={`Código de acesso ${item.tokenAcesso}`}
          onPress={onPress}
          style={styles.target}
        >
          <Icon color={colors.green} name="help-outline" size={18} />
          <Text look="strong">{item.tokenAcesso}</Text>
        </Touchable>
        <Touchable
          accessibilityLabel="Copiar código de acesso"
          onPress={() => copyCodigo(item)}
          style={styles.target}
        >
          <Icon color={colors.green} name="copy" size={18} />
        </Touchable>
      </View>
    ) : null}
  </>
);

function ItemEmAndamento({ item }: ItemProps) {
  // The brackets keep "às" as plain text in the pattern, as in "05/03 às 14:30". An empty result
  // drops the whole line rather than leaving a sentence without its date.
  const end = formatDate(item.expiracao, 'DD/MM [às] HH:mm');
  return (
    <>
      <Cpf cpf={item.cpf} />
      {end ? <Text look="caption">O acesso expira em {end}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  // The targets are higher than what they show.
  codeLine: { ...row, marginBottom: -space.s },
  target: {
    ...row,
    gap: space.s,
    justifyContent: 'center',
    minHeight: TOUCH_SIZE,
    minWidth: TOUCH_SIZE,
  },
});
