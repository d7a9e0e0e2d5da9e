import { View } from 'react-native';
import { useInView } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { AvaliacaoExperiencia } from './AvaliacaoExperiencia';

/** Where members rate the whole app, whenever they like. */
export function AvaliarApp() {
  const navigation = useNavigation();
  const isInView = useInView();

  return (
    <HeaderPage title="Avalie o App">
      <View>
        <AvaliacaoExperiencia onClose={() => isInView() && navigation.goBack()} />
      </View>
    </HeaderPage>
  );
}
