import { useWindowDimensions } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import type { MedicaoRoutes } from '../routes';
import { FitaMetrica } from './FitaMetrica';

/** Shows where the tape goes around the waist, or around the hip. */
export function MedicaoHelp() {
  const navigation = useNavigation();
  const { atribute } = useParams<MedicaoRoutes, 'ComoMedir'>();
  const { height } = useWindowDimensions();
  const isAbdomen = atribute === 'circunferencia_abdominal';

  return (
    <Content
      footer={
        <Button
          borderRadius={false}
          label="entendi"
          onPress={navigation.goBack}
          safeArea
          type="green"
        />
      }
      right={[{ icon: 'thin-close', onPress: navigation.goBack, size: 14 }]}
      showBackButton={false}
      title={`Como medir o ${isAbdomen ? 'abdomên' : 'quadril'}`}
    >
      <FitaMetrica height={height * 0.6} isAbdomen={isAbdomen} />
    </Content>
  );
}
