import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { useInView, useLoadByKey, usePress } from '@/core/hooks';
import type { Received } from '@/core/maybe';
import { say } from '@/core/say';
import { useCartaoUsuario } from '@/core/slices';
import { clock } from '@/platform/clock';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import { PAUSE, useVoltarAoGerenciamento } from './changes';
import {
  getAcessoDependentesTitular,
  type SolicitacaoCompartilhamento,
  solicitarCompartilhamento,
  TipoSolicitacaoCompartilhamento as Tipo,
} from './services';

interface ModalSolicitarCompartilhamentoProps {
  visible: boolean;
  onClose: () => void;
  /** Those of the contract whose cards the member doesn't have. */
  dependentes: Received<{ numero?: string; nome?: string }>[];
  solicitacoesEnviadas: SolicitacaoCompartilhamento[];
  /** Follows a request that was sent. Without it, the sharing's management opens afresh. */
  onConfirm?: () => void;
}

/** Stands for a card's number in the request for all of them. */
const ALL = 'PERMISSAO_DEPENDENTE';

/** Asks somebody of the same contract for their card, or the holder for everybody's. */
export function ModalSolicitarCompartilhamento({
  visible,
  onClose,
  dependentes,
  solicitacoesEnviadas,
  onConfirm,
}: ModalSolicitarCompartilhamentoProps) {
  const isHolder = useCartaoUsuario()?.titular === true;
  const setting = useLoadByKey(isHolder ? undefined : ALL, () => getAcessoDependentesTitular());
  const canAskForAll = setting.data && setting.data.permissaoAcessoDependentes !== true;
  const openManagement = useVoltarAoGerenciamento();
  const [ask, inFlight] = useRequest(onClose, onConfirm ?? openManagement);

  const button = (target: string, about: string) => (
    <Solicitar
      about={about}
      disabled={inFlight !== undefined}
      isSent={solicitacoesEnviadas.some((request) => asksFor(request, target))}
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
        const name = capitalizeFirstLetterOfWords(nome);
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

const asksFor = ({ tipo, numeroCartao }: SolicitacaoCompartilhamento, target: string) =>
  target === ALL ? tipo === Tipo.TODOS : tipo === Tipo.INDIVIDUAL && numeroCartao === target;

/** Sends one request at a time, and tells for which card one is on its way. */
function useRequest(close: () => void, goOn: () => void) {
  const isInView = useInView();
  const [asked, setAsked] = useState<string>();

  const [ask, isAsking] = usePress(
    (target: string) => {
      setAsked(target);
      return solicitarCompartilhamento(target === ALL ? undefined : target);
    },
    {
      taken() {
        close();
        say('success', 'Solicitação de compartilhamento enviado');
      },
      async done() {
        await clock.sleep(PAUSE);
        if (isInView()) goOn();
      },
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

interface SolicitarProps {
  /** Tells the buttons apart for screen readers. */
  about: string;
  isSent: boolean;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
}

function Solicitar({ about, isSent, disabled, loading, onPress }: SolicitarProps) {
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
