import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { instantOf, validDate } from '@/core/format';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { clipboard } from '@/platform/clipboard';
import { clock } from '@/platform/clock';
import { Icon } from '@/ui/icons/Icon';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Link } from '@/ui/kit/Link';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, fonts, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

/** Copies the text at a press. `said` is there once the phone has taken it. */
function useCopy(text: Maybe<string>, confirmation: string) {
  const [said, setSaid] = useState<string>();
  const [copy] = usePress(async () => success(await clipboard.copy(String(text))), {
    done() {
      LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
      setSaid(confirmation);
    },
  });
  return { copy, said, live: useLiveRegion(said) };
}

export function CodigoAutorizacao({ autorizacao }: { autorizacao: string }) {
  const { copy, said, live } = useCopy(autorizacao, 'Código copiado com sucesso!');
  return (
    <View>
      <View style={styles.line}>
        <Icon color={colors.mediumGray} name="key" size={16} />
        <Touchable hitSlop={slopAround(24)} onPress={copy} style={styles.number}>
          <Text color={colors.darkGreen} size={20} style={styles.digits} weight="slabbold">
            {autorizacao}
          </Text>
        </Touchable>
        <CircleButton accessibilityLabel="Copiar código" icon="copy" onPress={copy} size={36} />
      </View>
      <View {...live}>{said && <Text look="caption">{said}</Text>}</View>
    </View>
  );
}

/** Whole days: with less than one left it says nothing. */
export function Validade({ validade }: { validade: Maybe<string> }) {
  const end = validDate(instantOf(validade));
  const days = end ? Math.trunc((end.getTime() - clock.now()) / DAY) : 0;
  if (days <= 0) return null;
  return (
    <View style={styles.line}>
      <Icon color={colors.gray} name="calendar-info" size={16} />
      <Text look="detail">Expira em {days} dias</Text>
    </View>
  );
}

export function Protocolo({ mensagem, protocolo }: { mensagem: string; protocolo: Maybe<string> }) {
  const { copy, said, live } = useCopy(protocolo, 'Protocolo copiado com sucesso!');
  return (
    <View style={styles.protocol}>
      <Text color={colors.grayLight} look="detail">
        {mensagem}
      </Text>
      {protocolo ? (
        <View {...live}>
          <Link config={LINK} label={said ?? 'Copiar protocolo'} onPress={copy} />
        </View>
      ) : null}
    </View>
  );
}

const LINK = { color: colors.green, size: 14, fontFamily: fonts.corviaSansSemiBold };

const styles = StyleSheet.create({
  line: { ...row, gap: space.s },
  number: { flexShrink: 1 },
  digits: { fontVariant: ['lining-nums'] },
  protocol: {
    borderTopColor: colors.lightGray2,
    borderTopWidth: 1,
    gap: space.m,
    marginTop: space.s,
    paddingTop: space.m,
  },
});
