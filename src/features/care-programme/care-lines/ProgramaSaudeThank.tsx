import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { ProgramasSaudeRoutes } from './routes';

const PROGRAMA_SAUDE_THANK_TITLE = 'Agradecemos o seu interesse em participar!';

/** For a member who asked for a care line that isn't open to them now. */
export function ProgramaSaudeThank() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const { programaSaude } = useParams<ProgramasSaudeRoutes, 'AgradecimentoProgramaSaude'>();

  function leave() {
    logEvent('zl_linhaCuid_thanks_inelegivel');
    navigation.navigate('ProgramasSaude');
  }

  return (
    <Content
      contentContainerStyle={{ gap: space.m }}
      footer={
        <Button
          borderRadius={false}
          label="ir para linha de cuidado"
          onPress={leave}
          safeArea
          type="green"
        />
      }
      title="Linha de Cuidado"
    >
      <Text accessibilityRole="header" look="title" weight="bold">
        {PROGRAMA_SAUDE_THANK_TITLE}
      </Text>
      <Text>
        {`No momento a linha de cuidado ${programaSaude.titulo ?? ''} não está disponível.

A ${programaSaude.nomeSingular || 'Corvia'} agradece o seu interesse em participar e sabe o quanto é importante você cuidar da sua saúde por isso, continuará trazendo informações de saúde no APP na área Vizar ezave.`}
      </Text>
    </Content>
  );
}
