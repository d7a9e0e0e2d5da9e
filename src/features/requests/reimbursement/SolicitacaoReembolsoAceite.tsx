import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { GiveUp } from '@/forms/draft';
import { Button } from '@/ui/kit/Button';
import { Header } from '@/ui/kit/Header';
import { HTML } from '@/ui/kit/HTML';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { usePedido } from './draft';
import type { ReembolsoRoutes } from './routes';

/** The cooperative's rules, which come before a request. */
export function SolicitacaoReembolsoAceite() {
  const navigation = useNavigation<ReembolsoRoutes>();
  const contentStyle = useContentStyle(true);
  const regras = useSingular()?.configReembolso?.textoRegrasCooperativa;

  return (
    <View style={Page}>
      <Header label="Solicitação de Reembolso" type="arrow" />
      <ScrollView contentContainerStyle={[contentStyle, styles.content]}>
        <HTML source={{ html: regras }} />
        <Button
          label="Estou ciente"
          onPress={() => navigation.navigate('SolicitacaoReembolso')}
          type="green"
        />
      </ScrollView>
      <GiveUp draft={usePedido()} what="a sua solicitação" />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: space.l } });
