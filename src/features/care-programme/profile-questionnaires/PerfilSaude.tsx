/*
 * Lists the health profile questionnaires below a short introduction. The load is tied to the
 * topic `perfisSaude`, the same one that the service for sending answers names as changed. A
 * pressed row hands its whole record to the answering screen, which can begin with it before its
 * own request is back.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ItemQuestionario } from './ItemQuestionario';
import type { PerfilSaudeRoutes } from './routes';
import { getQuestionarioPerfilSaude } from './services';
import { perfisSaude } from './topics';

/** Questionnaires by which a member asks for the cooperative's special care. */
export function PerfilSaude() {
  const navigation = useNavigation<PerfilSaudeRoutes>();
  const list = useLoad(getList, [], { of: perfisSaude, isShared: true });
  return (
    <ListContent
      above={
        <View style={styles.intro}>
          <Text accessibilityRole="header" look="strong">
            Atenção especial a sua saúde
          </Text>
          <Text>
            A Corvia oferece programas especializados para seus clientes. Responda o questionário se
            deseja mais cuidado à sua saúde.
          </Text>
        </View>
      }
      empty="Nenhum resultado encontrado."
      list={list}
      renderRow={(item) => (
        <ItemQuestionario
          item={item}
          onPress={() => navigation.navigate('ResponderPerfilSaude', { questionario: item })}
        />
      )}
      rowKey={({ id }) => id}
      separators
      title="Perfil Saúde"
    />
  );
}

/**
 * Turns the received page into the plain array that the list shows. An answer without `list`, such
 * as `{}`, becomes an empty array, while a failed one is passed on as it is, so failure and
 * emptiness stay distinct.
 */
async function getList() {
  const answer = await getQuestionarioPerfilSaude();
  return answer.ok ? success(answer.data.list ?? []) : answer;
}

const styles = StyleSheet.create({ intro: { gap: space.s, marginBottom: space.m } });
