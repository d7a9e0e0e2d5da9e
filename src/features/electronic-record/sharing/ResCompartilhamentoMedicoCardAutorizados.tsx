import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useSecondsLeft } from '@/core/hooks';
import { commonClock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Text } from '@/ui/Text';
import { careCard, colors, space } from '@/ui/theme';
import { fimDoAcesso, horaDoFim, horasDeAcesso } from './expiracao';
import type { AutorizacaoMedico } from './records';

interface ResCompartilhamentoMedicoCardAutorizadosProps {
  medico: AutorizacaoMedico;
  onEncerrar: () => void;
}

/** A doctor who may read the record, or once could. The card turns as the time runs out. */
export function ResCompartilhamentoMedicoCardAutorizados({
  medico,
  onEncerrar,
}: ResCompartilhamentoMedicoCardAutorizadosProps) {
  const usadoEm = formatDate(medico.dataAtualizacao, 'DD/MM/YYYY');
  const fim = fimDoAcesso(medico);
  // Without an end that can be read it goes on, and the member must be able to end it.
  const isActive = useSecondsLeft(fim, commonClock) > 0 || Number.isNaN(fim);

  return (
    <View style={styles.card}>
      <Text look="caption">Médico:</Text>
      <Text look="heading">{medico.nomeMedico}</Text>
      {usadoEm !== '' && <Text look="caption">{`Utilizado em ${usadoEm}`}</Text>}
      {isActive ? <Active medico={medico} onEncerrar={onEncerrar} /> : <Expired medico={medico} />}
    </View>
  );
}

function Active({ medico, onEncerrar }: ResCompartilhamentoMedicoCardAutorizadosProps) {
  const hora = horaDoFim(medico);
  return (
    <>
      <Text color={colors.card.beneficiario.primary} look="footnote">
        {`COMPARTILHAMENTO ATIVO${hora ? ` ATÉ ÀS ${hora}` : ''}`}
      </Text>
      <Button
        accessibilityLabel={`Encerrar compartilhamento com ${medico.nomeMedico || 'o médico'}`}
        label="Encerrar compartilhamento"
        onPress={onEncerrar}
        style={styles.end}
        type="red"
      />
    </>
  );
}

function Expired({ medico }: { medico: AutorizacaoMedico }) {
  const horas = horasDeAcesso(medico);
  return (
    <>
      <Text color={colors.grayLight} look="footnote">
        {`COMPARTILHADO POR ${horas} ${horas > 1 ? 'HORAS' : 'HORA'}`}
      </Text>
      <CapsuleTag label="Expirado" smallBorder type="red" />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...careCard, gap: space.xs, marginBottom: space.m, padding: space.m },
  end: { marginTop: space.s },
});
