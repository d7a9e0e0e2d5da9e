import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Fact } from '@/ui/kit/Fact';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useNegativa } from '../denial/useNegativa';
import type { Autorizacao } from '../records';
import { IS_AUTORIZADA, nomeSolicitante, SITUACOES_PROTOCOLO } from '../situations/autorizacao';
import { CapsuleSituacao } from '../situations/CapsuleSituacao';

interface AutorizacaoItemProps {
  autorizacao: Autorizacao;
  onPress: (autorizacao: Autorizacao) => void;
}

export function AutorizacaoItem({ autorizacao, onPress }: AutorizacaoItemProps) {
  const { situacao, situacaoDesc, protocolo, solicitante, validade, servicoProprio } = autorizacao;
  const { showsMotive, hasLetter } = useNegativa(autorizacao);
  const isAuthorized = IS_AUTORIZADA(situacao);

  return (
    <Touchable activeOpacity={0.6} onPress={() => onPress(autorizacao)} style={styles.row}>
      <View style={styles.body}>
        <CapsuleSituacao situacao={situacao} situacaoDesc={situacaoDesc} />
        <View style={styles.lines}>
          {protocolo && SITUACOES_PROTOCOLO.includes(situacao ?? '') ? (
            <Fact label="Protocolo" value={protocolo} />
          ) : (
            <Fact label="Autorização" value={situacao && autorizacao.autorizacao} />
          )}
          <Fact label="Solicitante" value={capitalizeString(nomeSolicitante(solicitante))} />
          {isAuthorized && <Fact label="Validade" value={validade} />}
          {showsMotive && (
            <Text color={colors.green} look="note">
              Ver detalhes
            </Text>
          )}
        </View>
        {isAuthorized && servicoProprio ? (
          <View style={styles.note}>
            <Icon color={colors.mediumGray2} name="info-outline" size={16} />
            <Text color={colors.mediumGray2} look="footnote" style={flex}>
              {servicoProprio}
            </Text>
          </View>
        ) : null}
      </View>
      {hasLetter && !showsMotive && (
        <View accessibilityLabel="Carta de negativa disponível" accessible role="img">
          <Icon color={colors.mediumGray} name="email-attachment" size={16} />
        </View>
      )}
      <Icon color={colors.green} name="thin-arrow-right" size={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, paddingBottom: space.m, paddingTop: space.s },
  body: { flex: 1, gap: space.s },
  lines: {
    borderColor: colors.menuBorderGray,
    borderLeftWidth: 2,
    gap: space.xxs,
    paddingLeft: space.s,
  },
  note: { ...row, gap: space.s },
});
