import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { logEvent } from '@/core/reports';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { SecaoPerfilSaude } from './records';
import { usePerfilSaude } from './usePerfilSaude';

/** The sections of the health profile, each with how much of it is answered: a block of a page. */
export function AtributosPerfilSaude() {
  const navigation = useNavigation();
  const perfil = usePerfilSaude();

  function open({ key }: SecaoPerfilSaude) {
    logEvent(`zl_perfSaud_card_${key}`);
    const target = { stack: 'AtributosPerfilSaude', page: key };
    navigateToPage(navigation, target, { secoes: perfil.data });
  }

  return (
    <Load block="o perfil de saúde" load={perfil} skeleton={SKELETON}>
      {(secoes) =>
        secoes.length > 0 ? (
          secoes.map((secao, place) => (
            <Touchable
              key={secao.key}
              onPress={() => open(secao)}
              style={[styles.row, place < secoes.length - 1 && styles.divided]}
            >
              <View style={styles.state}>
                <Situacao secao={secao} />
              </View>
              <Text look="heading" style={styles.name} weight="bold">
                {secao.name}
              </Text>
              <Icon color={colors.green} name="arrow-right" size={14} />
            </Touchable>
          ))
        ) : (
          <Text look="instruction" style={styles.empty}>
            Nenhuma dado encontrado
          </Text>
        )
      }
    </Load>
  );
}

interface Look {
  name: IconName;
  color: string;
  accessibilityLabel: string;
}

function lookOf(porcentagem: unknown): Look | undefined {
  const share = porcentagem ?? 0;
  if (share === 0)
    return { name: 'error-circle', color: colors.darkRed, accessibilityLabel: 'Não respondida' };
  if (share === 100)
    return {
      name: 'check-circle',
      color: colors.lightLimeGreen2,
      accessibilityLabel: 'Respondida',
    };
  const isPart = typeof share === 'number' && share > 0 && share < 100;
  return isPart
    ? { name: 'info', color: colors.darkYellow2, accessibilityLabel: 'Respondida em parte' }
    : undefined;
}

/** How far a section is answered. A list of allergies is never complete. */
function Situacao({ secao }: { secao: SecaoPerfilSaude }) {
  const look = secao.key === 'alergias' ? undefined : lookOf(secao.data.porcentagem);
  return look && <Icon {...look} size={18} />;
}

const SKELETON = <Skeleton blocks={Array.from({ length: 6 }, () => ({ height: 50 }))} />;

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, minHeight: 70, paddingVertical: space.s },
  divided: { borderBottomColor: colors.menuBorderGray, borderBottomWidth: 1 },
  state: { width: 18 },
  name: { flex: 1 },
  empty: { paddingVertical: space.m, textAlign: 'center' },
});
