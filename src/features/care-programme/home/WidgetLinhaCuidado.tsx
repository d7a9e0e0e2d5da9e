import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import {
  type Convite,
  type ConviteETermosEnum,
  isConvitePendente,
  isTermoPendente,
} from '../care-lines/records';
import { AlertRow } from './AlertRow';
import { HomeAlert } from './HomeAlert';

const GROUPS = [
  { type: 'CONVITE', title: 'convites pendentes', isMeant: isConvitePendente },
  { type: 'TERMO', title: 'termo de aceite pendente', isMeant: isTermoPendente },
] as const;

/** Care lines that the member is invited to, or whose term they have yet to sign. */
export function WidgetLinhaCuidado({ convites }: { convites: Convite[] }) {
  const navigation = useNavigation();
  const groups = GROUPS.map(({ isMeant, ...group }) => ({
    ...group,
    pending: convites.filter(isMeant),
  })).filter(({ pending }) => pending.length > 0);
  if (groups.length === 0) return null;

  function open(type: ConviteETermosEnum, [first, ...others]: Convite[]) {
    const value = first && others.length === 0 ? first : 'MODAL';
    navigation.navigate('ProgramasSaude', {
      screen: 'ProgramasSaude',
      params: { action: { type, value } },
    });
  }

  return (
    <HomeAlert Icon={svgIcons.LinhaCuidado} title="Linha de cuidado">
      <View style={styles.rows}>
        {groups.map(({ type, title, pending }, index) => (
          <AlertRow
            isFirst={index === 0}
            key={type}
            mark={
              <Text color={colors.orange} style={styles.count} weight="bold">
                {String(pending.length).padStart(2, '0')}
              </Text>
            }
            onPress={() => open(type, pending)}
            text={title}
          />
        ))}
      </View>
    </HomeAlert>
  );
}

const styles = StyleSheet.create({
  // Figures differ in width, and the titles begin below each other.
  count: { minWidth: 28 },
  rows: {
    backgroundColor: colors.white,
    borderColor: colors.lightGray,
    borderRadius: 8,
    borderWidth: 1,
    paddingHorizontal: space.s,
  },
});
