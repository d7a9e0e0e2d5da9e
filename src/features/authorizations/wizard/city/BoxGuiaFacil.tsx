import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { convertAndNavigateToPage } from '@/core/navigation/pages';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Checkbox } from '@/forms/Checkbox';
import { Icon } from '@/ui/icons/Icon';
import { boxStyle } from '@/ui/kit/Box';
import { afterDialog } from '@/ui/kit/dialogs';
import { Link } from '@/ui/kit/Link';
import { Message } from '@/ui/kit/Message';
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
  const [isClosed, setClosed] = useState(false);
  const [hidesForGood, setHidesForGood] = useState(false);
  const hasTurn = useTurn(exists && !isHidden && !isClosed);
  if (!exists) return null;

  const open = () => convertAndNavigateToPage(navigation, 'GuiaFacil', { codigoSingular });

  function acknowledge() {
    if (hidesForGood) dispatch(setHideModalGuiaFacil(true));
    setClosed(true);
  }

  function follow() {
    setClosed(true);
    afterDialog(open);
  }

  return (
    <>
      <Touchable onPress={open} style={styles.box}>
        <Text look="detail" style={flex}>
          {INVITATION}
        </Text>
        <Icon color={colors.green} name="chevron-right" size={16} />
      </Touchable>
      <Message
        dismissible={false}
        isVisible={hasTurn}
        message={`${INVITATION}.`}
        onClose={acknowledge}
      >
        <View style={styles.choices}>
          <Link config={link} label="Conferir no Rava Zover" onPress={follow} />
          <Checkbox
            label="Não quero mais ver essa mensagem"
            onChange={setHidesForGood}
            value={hidesForGood}
          />
        </View>
      </Message>
    </>
  );
}

const link = { color: colors.green, fontFamily: fonts.corviaSansSemiBold };

const styles = StyleSheet.create({
  box: { ...boxStyle, ...row, gap: space.m, marginVertical: space.s, padding: space.m },
  choices: { gap: space.xl, paddingVertical: space.m },
});
