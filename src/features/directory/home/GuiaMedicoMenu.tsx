import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useLoggedIn } from '@/core/session';
import { useCartaoUsuario, useSingular } from '@/core/slices';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { GuiaMedicoRoutes } from '../routes';
import { ALTERNATIVE_ROWS, formParamsOf, type OpcaoGuiaMedico, USUAL_ROWS } from './options';

/** The types of provider, each of which begins a search. */
export function GuiaMedicoMenu() {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const isLoggedIn = useLoggedIn();
  const regras = useSingular()?.guiaMedico?.camposObrigatorios;
  const plano = useCartaoUsuario()?.rede?.slice(0, 4) ?? '';
  const rows = usePermission(F.FUNC_GUIA_MEDICO_MENU_ALTERNATIVO) ? ALTERNATIVE_ROWS : USUAL_ROWS;
  const maySeeAllPlans = usePermission(F.FUNC_GUIA_MEDICO_PESQUISA_TODOS_PLANOS);
  const [filtroRede, setFiltroRede] = useState(true);

  function abrirForm(tipo: OpcaoGuiaMedico) {
    logEvent('guia_medico_botao', { botao: tipo.option });
    const rede = isLoggedIn ? { filtroRede, plano } : { filtroRede: false };
    navigation.navigate('GuiaMedicoBuscaForm', formParamsOf(tipo, rede, regras));
  }

  const planNote = maySeeAllPlans ? (
    <Checkbox
      label={`Consultar apenas prestadores que atendem meu plano (${plano})`}
      onChange={setFiltroRede}
      value={filtroRede}
    />
  ) : (
    <Text look="caption">{`Serão exibidos apenas prestadores que atendem o seu plano (${plano})`}</Text>
  );

  return (
    <View style={styles.menu}>
      <Text accessibilityRole="header" look="title">
        O que você procura?
      </Text>
      <View style={styles.rows}>
        {rows.map((row) => (
          <View key={row[0]?.option} style={styles.row}>
            {row.map((tipo) => (
              <Button
                hitSlop={0}
                key={tipo.option}
                label={tipo.label}
                labelStyle={styles.label}
                onPress={() => abrirForm(tipo)}
                style={styles.button}
                type="green"
              />
            ))}
          </View>
        ))}
      </View>
      {isLoggedIn && plano !== '' && planNote}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { gap: space.m },
  rows: { gap: space.s },
  row: { flexDirection: 'row', gap: space.s },
  button: { flex: 1, minHeight: 56, paddingVertical: space.s },
  label: { flexShrink: 1, textAlign: 'center' },
});
