/*
 * Lists the people of the contract in a bottom dialog, each with a button that asks for their
 * card, and offers members who aren't the holder one more button to ask for all cards. Every
 * button goes through the same hook, identified by a target: a card number or the constant for
 * all. The hook reports which target is on its way, and the requests sent earlier decide which
 * buttons read as done. Once a request was taken, the dialog closes and the caller's follow-up or
 * the management screen comes next.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import type { Received } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { useCartaoUsuario } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import type { CompartilhamentoRoutes } from './routes';
import {
  asksFor,
  getAcessoDependentesTitular,
  type SolicitacaoCompartilhamento,
  solicitarCompartilhamento,
} from './services';

interface ModalSolicitarCompartilhamentoProps {
  visible: boolean;
  onClose: () => void;
  /** Those of the contract whose cards the member doesn't have. */
  dependentes: Received<{ numero?: string; nome?: string }>[];
  solicitacoesEnviadas: SolicitacaoCompartilhamento[];
  /** Follows a request that was sent. Without it, the sharing's management opens. */
  onConfirm?: () => void;
}

/** Stands for a card's number in the request for all of them. */
const ALL = 'PERMISSAO_DEPENDENTE';

/**
 * Used both for sending a request and for finding it among those already sent, so the two agree:
 * the constant becomes undefined, and a card number stays as it is.
 */
const numberOf = (target: string) => (target === ALL ? undefined : target);

/** Asks somebody of the same contract for their card, or the holder for everybody's. */
export function ModalSolicitarCompartilhamento({
  visible,
  onClose,
  dependentes,
  solicitacoesEnviadas,
  onConfirm,
}: ModalSolicitarCompartilhamentoProps) {
  // While the member's card is unknown this is false, so they are treated like somebody who isn't
  // the holder.
  const isHolder = useCartaoUsuario()?.titular === true;
  // The holder has no one to ask for everybody's cards, so false takes the place of the argument
  // list. An empty list would stand for a call without arguments.
  const setting = useLoad(getAcessoDependentesTitular, !isHolder && []);
  // Without data there is no offer, be it still loading or failed. With data, a permission of
  // false, null or undefined leads to the offer, and only true withholds it.
  const canAskForAll = setting.data && setting.data.permissaoAcessoDependentes !== true;
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const openManagement = () => navigation.navigate('GerenciamentoCompartilhamento');
  const [ask, inFlight] = useRequest(onClose, onConfirm ?? openManagement);

  // One request in flight disables all the buttons, but only the one whose target matches shows
  // the loading state. With "A" on its way, the button for "B" is disabled without a spinner.
  const button = (target: string, about: string) => (
    <AskButton
      about={about}
      disabled={inFlight !== undefined}
      isSent={solicitacoesEnviadas.some((request) => asksFor(request, numberOf(target)))}
      loading={inFlight === target}
      onPress={() => ask(target)}
    />
  );

  return (
    <ModalBottom
      header={{ label: 'Qual cartão virtual você quer visualizar?', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      {setting.isLoading && <LoadingAcessoDependentesTitular />}
      {canAskForAll && (
        <View style={styles.all}>
          <Text look="detail" style={flex}>
            Solicitar ao titular a permissão para os dependentes visualizar todos os cartões
          </Text>
          {button(ALL, 'todos os cartões')}
        </View>
      )}
      {dependentes.map(({ numero, nome }) => {
        // Somebody without a card number is still listed, but gets no button, as there is nothing
        // to ask by. The key then falls back to the name as received, not to the formatted one.
        const name = nameOf({ nome });
        return (
          <Dependente key={numero ?? nome} name={name}>
            {numero ? button(numero, name) : null}
          </Dependente>
        );
      })}
      {dependentes.length === 0 && !setting.isLoading && !canAskForAll && (
        <Text look="instruction">Não há outros cartões para solicitar neste contrato.</Text>
      )}
    </ModalBottom>
  );
}

/** Sends one request at a time, and tells for which card one is on its way. */
function useRequest(close: () => void, goOn: () => void) {
  // Keeps the last target even after its request has ended. It is therefore returned only while
  // asking, or a finished button would go on loading.
  const [asked, setAsked] = useState<string>();

  const [ask, isAsking] = usePress(
    (target: string) => {
      // Set before the request is made, so that the button can be told apart while it runs.
      setAsked(target);
      return solicitarCompartilhamento(numberOf(target));
    },
    {
      taken() {
        close();
        say('success', 'Solicitação de compartilhamento enviado');
      },
      // Goes through `afterDialog` because this dialog is being closed, and what follows may open
      // a screen or another dialog.
      done: () => afterDialog(goOn),
    },
  );
  return [ask, isAsking ? asked : undefined] as const;
}

const LoadingAcessoDependentesTitular = () => <Skeleton blocks={[{ height: 82 }]} />;

const Dependente = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.dependent}>
    <Icon color={colors.green} name="corvia-card" size={22} />
    <Text style={flex}>{name}</Text>
    {children}
  </View>
);

interface AskButtonProps {
  /** Tells the buttons apart for screen readers. */
  about: string;
  /**
   * Outweighs the other two states: a request that was sent keeps its button disabled, also when
   * nothing is in flight.
   */
  isSent: boolean;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
}

function AskButton({ about, isSent, disabled, loading, onPress }: AskButtonProps) {
  const label = isSent ? 'Enviado' : 'Solicitar';
  return (
    <Button
      accessibilityLabel={`${label}: ${about}`}
      disabled={isSent || disabled}
      icons={isSent ? { leftIcon: { name: 'check', color: colors.green } } : undefined}
      label={label}
      labelSize={12}
      loading={loading}
      onPress={onPress}
      type={isSent ? 'transparentTextGreen' : 'lightGreenSmall'}
    />
  );
}

const styles = StyleSheet.create({
  all: {
    ...row,
    ...borderWithRadius,
    borderColor: colors.borderLightGray,
    gap: space.s,
    marginBottom: space.s,
    padding: space.m,
  },
  dependent: { ...row, gap: space.s, paddingVertical: space.s },
});
