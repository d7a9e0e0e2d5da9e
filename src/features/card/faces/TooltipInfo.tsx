import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { cardSize, isLowerScreen } from '@/ui/styleGuide';
import { colors, fonts, row } from '@/ui/theme';
import { CardField } from './CardField';
import { type Anchor, Popover } from './Popover';
import { Text } from './Text';

interface TooltipInfoProps {
  cartao: Cartao;
  type: 'front' | 'back';
}

/** A button that shows what the card's face has no place for. */
export function TooltipInfo({ cartao, type }: TooltipInfoProps) {
  const button = useRef<View>(null);
  const [anchor, setAnchor] = useState<Anchor>();

  const open = () =>
    button.current?.measureInWindow((x, y, width) => setAnchor({ right: x + width, top: y }));

  return (
    <>
      <Touchable hitSlop={SLOP} onPress={open}>
        <View collapsable={false} ref={button} style={styles.button}>
          <View style={styles.badge}>
            <Icon color={colors.orange} name="plus" size={isLowerScreen ? 10 : 14} />
          </View>
          <Text style={styles.label}>{LABEL}</Text>
        </View>
      </Touchable>
      <Popover
        anchor={anchor}
        height={HEIGHTS[type]}
        label={LABEL}
        onClose={() => setAnchor(undefined)}
        width={isLowerScreen ? 220 : 280}
      >
        <View style={styles.content}>
          {type === 'front' ? <FrontInfo cartao={cartao} /> : <BackInfo cartao={cartao} />}
        </View>
      </Popover>
    </>
  );
}

const LABEL = 'Mais informações';
const SLOP = slopAround(isLowerScreen ? 16 : 20);

const HEIGHTS = isLowerScreen ? { front: 130, back: 90 } : { front: 160, back: 110 };

const FrontInfo = ({ cartao }: { cartao: Cartao }) => (
  <>
    <View style={styles.row}>
      <CardField label="Nascimento" style={styles.column} value={cartao.nascimento} />
      <CardField label="Vigência" style={styles.column} value={cartao.vigencia} />
    </View>
    <View style={styles.row}>
      <CardField label="Cob. Parcial Temp." style={styles.column} value={cartao.cpt} />
      <CardField
        label="Via"
        style={styles.column}
        value={String(cartao.via ?? '').padStart(2, '0')}
      />
    </View>
    <CardField label="Contratante" value={cartao.contratante} />
  </>
);

const BackInfo = ({ cartao }: { cartao: Cartao }) => (
  <>
    <CardField label="Operadora contratada" value={cartao.corviaContratadaNome || '-'} />
    <CardField
      label="nº registro ANS"
      value={cartao.regOperadoraANScontratada || cartao.regOperadoraANS}
    />
  </>
);

const styles = StyleSheet.create({
  button: { ...row, gap: 6 },
  badge: {
    alignItems: 'center',
    aspectRatio: 1,
    backgroundColor: colors.yellow,
    borderColor: colors.orange,
    borderRadius: 20,
    borderWidth: 1,
    justifyContent: 'center',
    padding: 3,
  },
  label: {
    color: colors.orange,
    fontFamily: fonts.corviaSans,
    fontSize: cardSize(13, 11),
    lineHeight: cardSize(16, 13),
  },
  content: { alignSelf: 'center', flex: 1, justifyContent: 'space-evenly', width: '96%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { width: '45%' },
});
