/*
 * Follows a refused invitation with the assurance that the operator remains available. The button,
 * the header's back and the phone's back all go to the list of care lines, so none of them returns
 * to the invitation just refused.
 */
import { useBackPress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import type { ProgramasSaudeRoutes } from './routes';

export function ProgramaSaudeInviteRefused() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  // May be missing or empty, and the text then speaks of Corvia.
  const { operadora } = useParams<ProgramasSaudeRoutes, 'ConviteRecusadoProgramaSaude'>();
  const leave = () => navigation.navigate('ProgramasSaude');
  useBackPress(leave);

  return (
    <Content
      footer={
        <Button
          borderRadius={false}
          label="ir para linha de cuidado"
          onPress={leave}
          safeArea
          type="green"
        />
      }
      onBackPress={leave}
      title="Continuamos aqui para cuidar de você!"
    >
      <Text>
        {`A ${operadora || 'Corvia'} sabe o quanto é importante você cuidar da sua saúde e ficará disponível trazendo informações de saúde no APP na área Vizar ezave.`}
      </Text>
    </Content>
  );
}
