import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { convertAndNavigateToPage } from '@/core/navigation/pages';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Checkbox } from '@/forms/Checkbox';
import { Icon } from '@/ui/icons/Icon';
import { boxStyle } from '@/ui/kit/Box';
import { Confirm } from '@/ui/kit/Confirm';
import { Link } from '@/ui/kit/Link';
import { Touchable } from '@/ui/kit/Touchable';
import { useTurn } from '@/ui/kit/useTurn';
import { Text } from '@/ui/Text';
import { colors, flex, fonts, row, space } from '@/ui/theme';
import { setHideModalGuiaFacil } from '../../slice';
import type { SingularCidade } from '../record';

const INVITATION = 'Confira a documentação mínima exigida para a análise de cada procedimento';

/** Leads to the documents that each procedure needs, and says so once more in a dialog. */
export function BoxGuiaFacil({ codigoSingular }: Pick<SingularCidade, 'codigoSingular'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const exists = useCanOpen('GuiaFacil');
  const isHidden = useAppSelector(({ liberacaoGuia }) => liberacaoGuia.hideModalGuiaFacil);
  const [dialog, setDialog] = useState<'open' | 'closed' | 'followed'>('open');
  const [hidesForGood, setHidesForGood] = useState(false);
  const hasTurn = useTurn(exists && !isHidden && dialog === 'open');
  if (!exists) return null;

  const open = () => convertAndNavigateToPage(navigation, 'GuiaFacil', { codigoSingular });

  function acknowledge() {
    if (hidesForGood) dispatch(setHideModalGuiaFacil(true));
    setDialog('closed');
  }

  return (
    <>
      <Touchable onPress={open} style={styles.box}>
        <Text look="detail" style={flex}>
          {INVITATION}
        </Text>
        <Icon color={colors.green} name="chevron-right" size={16} />
      </Touchable>
      <Confirm
        cancelOnBackdropPress={false}
        isVisible={hasTurn}
        message={`${INVITATION}.`}
        modal={{ modalProps: { onModalHide: dialog === 'followed' ? open : undefined } }}
        onConfirm={acknowledge}
        showCancelButton={false}
      >
        <View style={styles.choices}>
          <Link
            config={link}
            label="Conferir no Rava Zover"
            onPress={() => setDialog('followed')}
          />
          <Checkbox
            label="Não quero mais ver essa mensagem"
            onChange={setHidesForGood}
            value={hidesForGood}
          />
        </View>
      </Confirm>
    </>
  );
}

const link = { color: colors.green, fontFamily: fonts.corviaSansSemiBold };

const styles = StyleSheet.create({
  box: { ...boxStyle, ...row, gap: space.m, marginVertical: space.s, padding: space.m },
  choices: { gap: space.xl, paddingVertical: space.m },
});
