/*
 * Shows the rules text from the member's configuration and leads on to the form when the button is
 * pressed, with GiveUp rendered beside the content for the draft that the later steps fill.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { GiveUp } from '@/forms/draft';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HTML } from '@/ui/kit/HTML';
import { space } from '@/ui/theme';
import { usePedido } from './draft';
import type { ReembolsoRoutes } from './routes';

/** The cooperative's rules, which come before a request. */
export function SolicitacaoReembolsoAceite() {
  const navigation = useNavigation<ReembolsoRoutes>();
  // Undefined while any link of this chain is missing. The button doesn't depend on the text, so
  // the form can be reached either way.
  const regras = useSingular()?.configReembolso?.textoRegrasCooperativa;

  return (
    <>
      <Content contentContainerStyle={styles.content} fixedBar title="Solicitação de Reembolso">
        <HTML source={{ html: regras }} />
        <Button
          label="Estou ciente"
          onPress={() => navigation.navigate('SolicitacaoReembolso')}
          type="green"
        />
      </Content>
      <GiveUp draft={usePedido()} />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: space.l } });
