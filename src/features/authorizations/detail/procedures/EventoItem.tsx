import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Fact } from '@/ui/kit/Fact';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import { MotivoNegativa } from '../../denial/MotivoNegativa';
import type { CartaNegativaProps } from '../../denial/useCartaNegativa';
import type { EventoAutorizacao } from '../../records';
import { IS_ANALISE, IS_NEGADA } from '../../situations/autorizacao';
import { legible, situacaoCores } from '../../situations/cores';
import { SolicitacaoSituacao } from '../../situations/SolicitacaoSituacao';
import { useFold } from '../../useFold';

interface EventoItemProps extends CartaNegativaProps {
  evento: EventoAutorizacao;
  exibirMotivoNegativa: boolean;
  exibirCartaNegativa: boolean;
}

export function EventoItem({ evento, exibirMotivoNegativa, ...carta }: EventoItemProps) {
  const { situacao, tabela, codigo, motivoNegativa } = evento;
  const [isOpen, toggle] = useFold();

  return (
    <>
      <Touchable activeOpacity={0.6} aria-expanded={isOpen} onPress={toggle} style={styles.card}>
        <SolicitacaoSituacao label={evento.situacaoDesc} {...legible(situacaoCores(situacao))} />
        <View style={styles.name}>
          <View style={flex}>
            <Text look="caption">Descrição do procedimento</Text>
            <Text look="strong">{evento.descricao}</Text>
          </View>
          <Icon color={colors.green} name={isOpen ? 'arrow-up' : 'arrow-down'} size={12} />
        </View>
        <Fact label="Código do procedimento" value={[tabela, codigo].filter(Boolean).join(' - ')} />
        <Fact label="Quantidade solicitada" value={evento.qtdeSolicitada} />
        {isOpen && <Progress {...evento} />}
      </Touchable>
      {exibirMotivoNegativa && IS_NEGADA(situacao) && motivoNegativa ? (
        <MotivoNegativa motivoNegativa={motivoNegativa} {...carta} />
      ) : null}
    </>
  );
}

function decisionLabel({ situacao }: EventoAutorizacao) {
  if (IS_NEGADA(situacao)) return 'Data da negativa';
  return IS_ANALISE(situacao) ? 'Data prevista para análise' : 'Data da autorização';
}

function Progress(evento: EventoAutorizacao) {
  const { qtdeAutorizada, qtdeExecutada } = evento;
  const isCounted = qtdeExecutada !== undefined && qtdeExecutada !== null;
  const executed = isCounted ? `${qtdeExecutada || 0} de ${qtdeAutorizada ?? 0}` : undefined;

  return (
    <View style={styles.panel}>
      <Fact label="Quantidade autorizada" value={qtdeAutorizada} />
      <Fact label="Quantidade executada" value={executed} />
      <Fact label="Data da solicitação" value={evento.dataSolicitacao} />
      <Fact label={decisionLabel(evento)} value={evento.dataAutorizacao} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...borderWithRadius,
    borderColor: colors.menuBorderGray,
    gap: space.xs,
    padding: space.m,
    paddingTop: space.s,
  },
  name: { ...row, gap: space.s, marginBottom: space.xs },
  panel: {
    borderColor: colors.menuBorderGray,
    borderTopWidth: 1,
    gap: space.xs,
    marginTop: space.s,
    paddingTop: space.s,
  },
});
