import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { HTML } from '@/ui/kit/HTML';
import { PressArea } from '@/ui/kit/PressArea';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';
import type { MensagemSolicitacao } from '../records';
import { useFold } from '../useFold';
import { AnexosMensagem } from './AnexosMensagem';
import { asHtml } from './asHtml';

const LINE = 20;
/** What rounding may add to a single line. */
const SLACK = 3;
const TEXT = { ...TextStyleGuide, lineHeight: LINE };

/** The cooperative wrote it. */
export const isDaCorvia = ({ tipo }: MensagemSolicitacao) => tipo === '1';

interface MensagemItemProps {
  item: MensagemSolicitacao;
  last: boolean;
}

/** One message, cut to its first line unless it is the one that waits for an answer. */
export function MensagemItem({ item, last }: MensagemItemProps) {
  const line = LINE * useTextScale();
  const isTheirs = isDaCorvia(item);
  const [isOpen, toggle] = useFold(last && isTheirs, 250);
  const [isLong, setLong] = useState<boolean>();

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Under another screen, a browser lays out at no size.
    if (isLong === undefined && layout.height > 0) setLong(layout.height - SLACK > line);
  }

  return (
    <View style={[styles.message, !last && styles.rule]}>
      <View style={styles.head}>
        <PressArea
          aria-expanded={isOpen}
          onPress={isLong ? toggle : undefined}
          style={styles.author}
        >
          <Text color={isTheirs ? colors.green : colors.gray} look="label" style={flex}>
            {isTheirs ? 'Corvia:' : 'Sua resposta'}
          </Text>
          {isLong && (
            <Icon color={colors.gray} name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
          )}
        </PressArea>
        {item.anexos?.length ? <AnexosMensagem anexos={item.anexos} /> : null}
      </View>
      <View
        onLayout={measure}
        style={isLong && !isOpen && { height: line, overflow: 'hidden' }}
        testID="mensagem"
      >
        <HTML baseFontStyle={TEXT} source={{ html: asHtml(item.mensagem) }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { paddingBottom: space.m },
  rule: { borderBottomWidth: 1, borderColor: colors.menuBorderGray },
  head: { ...row, gap: space.m },
  author: { ...row, flex: 1, minHeight: TOUCH_SIZE },
});
