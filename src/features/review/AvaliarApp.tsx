import { ScrollView, StyleSheet, View } from 'react-native';
import { useInView } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Header } from '@/ui/kit/Header';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { Page } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { AvaliacaoExperiencia } from './AvaliacaoExperiencia';

/** Where members rate the whole app, whenever they like. */
export function AvaliarApp() {
  const navigation = useNavigation();
  const isInView = useInView();

  return (
    <View style={Page}>
      <Header label="Avalie o App" type="arrow" />
      <KeyboardAvoid>
        <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
          <AvaliacaoExperiencia onClose={() => isInView() && navigation.goBack()} />
        </ScrollView>
      </KeyboardAvoid>
    </View>
  );
}

const styles = StyleSheet.create({ body: { padding: space.m } });
