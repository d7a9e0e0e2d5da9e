import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { Icon } from '@/ui/icons/Icon';
import { DayHeading } from '@/ui/kit/DayHeading';
import { Fact } from '@/ui/kit/Fact';
import { Touchable } from '@/ui/kit/Touchable';
import { colors, row, space } from '@/ui/theme';
import { formatCompactDay } from '../dates';
import { useNegativa } from '../denial/useNegativa';
import { GuiaNotice } from '../GuiaNotice';
import { IconLine } from '../IconLine';
import type { GroupedItem } from '../items';
import type { ItemSolicitacao } from '../records';
import type { LiberacaoGuiaRoutes } from '../routes';
import { IS_AUTORIZADA } from '../situations/autorizacao';
import { legible } from '../situations/cores';
import { COMPLEMENTAR, coresOf, isParaComplementar, labelOf } from '../situations/item';
import { SolicitacaoSituacao } from '../situations/SolicitacaoSituacao';

export function ListaItem({ item, first }: { item: GroupedItem; first: boolean }) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { autorizacao } = item;
  const { showsMotive, hasLetter } = useNegativa(autorizacao);

  return (
    <>
      <DayHeading date={item.date} first={first} showDate={item.showDate} />
      <Touchable
        activeOpacity={0.6}
        onPress={() => navigation.navigate('DetalheSolicitacao', { item })}
        style={styles.row}
      >
        <View style={styles.body}>
          <View style={styles.capsules}>
            <SolicitacaoSituacao label={labelOf(item)} {...legible(coresOf(item))} />
            {item.refresh && (
              <SolicitacaoSituacao
                bgColor={colors.pink}
                label="Atualizado"
                textColor={colors.white}
              />
            )}
          </View>
          <View style={styles.lines}>
            <Fact label="Solicitante" value={capitalizeString(item.solicitante?.nome)} />
            <Fact label="Protocolo" value={item.numeroProtocolo} />
            <Fact
              label="Prazo para liberação"
              value={formatCompactDay(autorizacao?.dataPrazoTotal)}
            />
          </View>
          {IS_AUTORIZADA(autorizacao?.situacao) && <InfoAutorizacao {...item} />}
          {isParaComplementar(item) && <GuiaNotice text={COMPLEMENTAR} />}
          {hasLetter && !showsMotive && <GuiaNotice text="Carta de negativa disponível" />}
        </View>
        <Icon color={colors.green} name="thin-arrow-right" size={18} />
      </Touchable>
    </>
  );
}

const InfoAutorizacao = ({ numeroAutorizacao, autorizacao }: ItemSolicitacao) => (
  <View style={styles.authorization}>
    {numeroAutorizacao ? (
      <IconLine icon="key" look="label" text={`Autorização: ${numeroAutorizacao}`} />
    ) : null}
    {autorizacao?.validade ? (
      <IconLine icon="calendar-info" text={`Validade: ${autorizacao.validade}`} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, paddingBottom: space.m, paddingTop: space.s },
  body: { flex: 1, gap: space.s },
  capsules: { ...row, columnGap: space.s, flexWrap: 'wrap' },
  lines: { gap: space.xxs },
  authorization: {
    backgroundColor: colors.darkWhite,
    borderRadius: 4,
    gap: space.xs,
    padding: space.s,
  },
});
