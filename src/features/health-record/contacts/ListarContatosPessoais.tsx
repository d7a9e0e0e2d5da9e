/*
 * Tells the member that contacts can't be picked from the phone, and offers the manual form
 * instead. The button replaces this page rather than pushing the form on top of it, so that going
 * back from the form, as a save does, leads past it to the page before.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import type { ContatosEmergenciaRoutes } from './routes';

/** The phone's own contacts can't be chosen from yet. */
export function ListarContatosPessoais() {
  const navigation = useNavigation<ContatosEmergenciaRoutes>();
  return (
    <View style={Page}>
      <Header type="close" />
      <EmptyState
        text="Ainda não é possível escolher entre os contatos do seu telefone. Adicione o contato manualmente."
        title="Meus contatos"
      />
      <Button
        borderRadius={false}
        label="Adicionar manualmente"
        onPress={() => navigation.replace('ContatosEmergenciaForm')}
        safeArea
        type="green"
      />
    </View>
  );
}
