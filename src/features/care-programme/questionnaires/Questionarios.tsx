/*
 * Shows the questionnaires in three tabs: open, answered and finished. Each tab is the same list
 * component with another `situacao`. The health profile's questionnaire is loaded here once and
 * handed to all three, and each tab decides whether to show it.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { ContentHeader } from '@/ui/kit/ContentHeader';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { Page } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { useAssigned } from '../useAssigned';
import { QuestionariosList } from './QuestionariosList';
import { getQuestionarioPerfilDeSaude, postGerarAplicacoesQuestionario } from './services';
import { listados } from './topics';

export function Questionarios() {
  useAssigned(postGerarAplicacoesQuestionario);
  const perfil = useLoad(getQuestionarioPerfilDeSaude, [], { of: listados, isShared: true });

  // The children follow the order of `options`, which are plain labels: 'Respondido' is second,
  // and so is the list for RESPONDIDOS. Change both together.
  return (
    <View style={Page}>
      <ContentHeader title="Questionários" />
      <TabSwitch
        contentStyle={styles.list}
        options={['Em Aberto', 'Respondido', 'Finalizado']}
        style={styles.tabs}
      >
        <QuestionariosList key="ABERTOS" perfil={perfil} situacao="ABERTOS" />
        <QuestionariosList key="RESPONDIDOS" perfil={perfil} situacao="RESPONDIDOS" />
        <QuestionariosList key="FINALIZADOS" perfil={perfil} situacao="FINALIZADOS" />
      </TabSwitch>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { marginHorizontal: space.m, marginTop: space.m },
  list: { paddingBottom: 0, paddingTop: 0 },
});
