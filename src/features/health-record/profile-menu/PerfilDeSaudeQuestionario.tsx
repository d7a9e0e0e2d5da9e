import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad, useOnce } from '@/core/hooks';
import { type Routes, useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import {
  getQuestionarioPerfilDeSaude,
  questionarios,
} from '@/features/care-programme/questionnaires';
import { svgIcons } from '@/ui/icons/svgIcons';
import { CardItem } from '@/ui/kit/CardItem';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';

/** Leads to the questionnaire of the health profile, if the member has one. */
export function PerfilDeSaudeQuestionario() {
  const navigation = useNavigation();
  const { notification } = useParams<Routes, 'PerfilSaudeMenu'>();
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_PERFIL_SAUDE_QUESTIONARIO);
  const load = useLoad(getQuestionarioPerfilDeSaude, isAllowed && [], { of: questionarios });
  const received = load.data?.questionarioPerfilSaude;
  // An empty one is none.
  const questionario = received?.id ? received : undefined;

  function open() {
    if (!questionario) return;
    logEvent('zl_perfSaud_card_perfSaud');
    navigation.navigate('Questionarios', { screen: 'DetalhesQuestionario', params: questionario });
  }

  useOnce(notification?.id ? notification : undefined, open, Boolean(questionario));

  return (
    <Load block="o questionário de perfil de saúde" load={load} skeleton={SKELETON}>
      {() =>
        questionario && (
          <CardItem hideShadow onPress={open} useZeloraStyle>
            <View style={styles.card}>
              <svgIcons.CoracaoCheck />
              <View style={flex}>
                <Text look="heading" weight="bold">
                  Questionário de perfil de saúde
                </Text>
                <Text look="caption">Consulte e edite suas respostas</Text>
              </View>
            </View>
          </CardItem>
        )
      }
    </Load>
  );
}

const SKELETON = <Skeleton blocks={[{ height: 72 }]} />;

const styles = StyleSheet.create({ card: { ...row, gap: space.m, paddingVertical: space.xs } });
