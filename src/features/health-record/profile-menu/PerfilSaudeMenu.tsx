import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { AtributosPerfilSaude } from '../profile/AtributosPerfilSaude';
import { PerfilDeSaudeQuestionario } from './PerfilDeSaudeQuestionario';
import { TabPerfilMedicoes } from './TabPerfilMedicoes';

/** All that the health profile is made up of, as far as the member has a right to it. */
export function PerfilSaudeMenu() {
  const showsMedicoes = usePermission(FUNCIONALIDADES.ZL_PAGE_MEDICOES);
  const showsQuestions = usePermission(FUNCIONALIDADES.ZL_PAGE_PERFIL_SAUDE);

  return (
    <Content title="Perfil de saúde">
      <View style={styles.blocks}>
        {showsMedicoes && <TabPerfilMedicoes />}
        {showsQuestions && <TabPerfilQuestions />}
        <PerfilDeSaudeQuestionario />
      </View>
    </Content>
  );
}

const TabPerfilQuestions = () => (
  <View style={styles.questions}>
    <Text look="title" weight="bold">
      Atenção especial a sua saúde
    </Text>
    <Text>
      A Corvia oferece um cuidado especializado para seus beneficiários. Responda os itens abaixo
      para nos ajudar a monitorar a sua saúde.
    </Text>
    <AtributosPerfilSaude />
  </View>
);

const styles = StyleSheet.create({
  blocks: { gap: space.l, paddingBottom: space.l },
  questions: { gap: space.s },
});
