import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useSingular } from '@/core/slices';
import { HeaderButtonIcon } from '@/ui/kit/HeaderButtonIcon';
import { HTML } from '@/ui/kit/HTML';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { row, space } from '@/ui/theme';
import { IconLine } from '../IconLine';
import type { Autorizacao, ItemSolicitacao } from '../records';
import { IS_AUTORIZADA } from '../situations/autorizacao';
import { legible } from '../situations/cores';
import { getListSituacao } from '../situations/getListSituacao';
import { coresOf, labelOf } from '../situations/item';
import { validityDays } from './validity';

export function HeaderSituacao({ item }: { item: ItemSolicitacao }) {
  const { autorizacao, solicitante, numeroAutorizacao } = item;
  const { bgColor, textColor: color } = legible(coresOf(item));
  const validade = autorizacao?.validade;
  const days = validityDays(validade);

  return (
    <View style={[styles.band, { backgroundColor: bgColor }]}>
      <View style={styles.situation}>
        <Text accessibilityRole="header" color={color} look="headline" style={styles.label}>
          {labelOf(item)}
        </Text>
        {autorizacao && <Help autorizacao={autorizacao} color={color} />}
      </View>
      {solicitante?.nome ? (
        <View>
          <Text color={color} look="note">
            Médico solicitante:
          </Text>
          <Text color={color} look="strong">
            {capitalizeString(solicitante.nome)}
          </Text>
        </View>
      ) : null}
      {IS_AUTORIZADA(autorizacao?.situacao) && (
        <View style={styles.authorization}>
          {numeroAutorizacao ? (
            <IconLine
              color={color}
              icon="key"
              selectable
              size={24}
              style={styles.number}
              weight="slabbold"
              text={numeroAutorizacao}
            />
          ) : null}
          {validade ? (
            <IconLine
              color={color}
              icon="calendar-info"
              text={days > 0 ? `Expira em ${days} dias` : `Validade: ${validade}`}
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

function Help({ autorizacao, color }: { autorizacao: Autorizacao; color?: string }) {
  const [isOpen, setOpen] = useState(false);
  const html = getListSituacao(useSingular()).find(
    ({ situacao }) => String(situacao) === autorizacao.situacao,
  )?.textoAjuda;
  const question = `O que é uma guia "${labelOf({ autorizacao }) ?? ''}"?`;

  return (
    <>
      <HeaderButtonIcon
        accessibilityLabel={question}
        color={color}
        name="info-outline"
        onPress={() => setOpen(true)}
      />
      <Message isVisible={isOpen} label="Fechar" onClose={() => setOpen(false)} title={question}>
        {html ? <HTML containerStyle={styles.help} source={{ html }} /> : null}
      </Message>
    </>
  );
}

const styles = StyleSheet.create({
  band: { gap: space.s, marginHorizontal: -space.m, marginTop: -space.m, padding: space.m },
  situation: { ...row, gap: space.s },
  label: { flexShrink: 1 },
  authorization: { ...row, columnGap: space.m, flexWrap: 'wrap', justifyContent: 'space-between' },
  number: { fontVariant: ['lining-nums'] },
  help: { marginVertical: space.s },
});
