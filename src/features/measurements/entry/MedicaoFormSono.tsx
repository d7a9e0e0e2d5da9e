import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Dia, newDate, toDia, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import {
  criaRegistroTimeline,
  horaDe,
  hourValidation,
  momentoEm,
  type NovoRegistro,
  type RegistroTimeline,
  timelineAtributesTitles,
  updateRegistroTimeline,
} from '@/features/timeline';
import { useSending } from '@/forms/attachments/useSending';
import { type Campo, Form, type Rule } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { clock } from '@/platform/clock';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import { AcompanharMedicoes } from '../AcompanharMedicoes';
import type { MedicaoRoutes } from '../routes';

const isDay: Rule = (day) => (day ? undefined : 'Data é obrigatória');

const isHour: Rule = (hour) => {
  if (!hour) return 'Hora é obrigatória';
  if (hour.length !== 4) return 'Formato de hora inválido';
  return hourValidation(hour) ? undefined : 'Tempo não pode exceder 24:00';
};

const hasPassed: Rule = (day, { acordouTime = '0000' }) =>
  isDay(day, {}) ??
  (momentoEm(day, acordouTime) > clock.date() ? 'Data não pode ser futura.' : undefined);

const dataHora = (name: 'foiPraCama' | 'acordou', label: string, judgesDay: Rule): Campo => ({
  type: 'row',
  field: name,
  columns: [
    {
      campo: {
        type: 'date',
        field: { name: `${name}Date`, required: true, validation: judgesDay },
        props: { label, right: InputIconCustomElement({ name: 'calendar' }) },
      },
      // Ten characters, however large they are.
      style: { flex: 1.7 },
    },
    {
      campo: {
        type: 'hour',
        field: { name: `${name}Time`, required: true, validation: isHour },
        props: { label: ' ', accessibilityLabel: `${label}, horário` },
      },
    },
  ],
});

const sonoFormFields = [
  dataHora('foiPraCama', 'Foi para a cama', isDay),
  dataHora('acordou', 'Acordou', hasPassed),
];

interface Noite {
  foiPraCamaDate: Dia;
  foiPraCamaTime: string;
  acordouDate: Dia;
  acordouTime: string;
}

function answersOf({ camposAtributo }: RegistroTimeline) {
  const day = (text: Maybe<string>) => validDate(newDate(text ?? '', true));
  const start = day(camposAtributo?.dataInicio);
  const end = day(camposAtributo?.dataFim);
  return {
    foiPraCamaDate: toDia(start),
    foiPraCamaTime: start && horaDe(start),
    acordouDate: toDia(end),
    acordouTime: end && horaDe(end),
  };
}

const MINUTE = 60_000;

function toSono(noite: Noite) {
  const start = momentoEm(noite.foiPraCamaDate, noite.foiPraCamaTime);
  const end = momentoEm(noite.acordouDate, noite.acordouTime);
  const data = end.toISOString();
  return {
    atributo: 'sono',
    data,
    valor: Math.round((end.getTime() - start.getTime()) / MINUTE),
    camposAtributo: { dataInicio: start.toISOString(), dataFim: data },
  } satisfies NovoRegistro;
}

/** Longer nights may be a slip. */
const LONG = 12 * 60;

const ENDS_TOO_EARLY =
  'A data de término do sono não pode ser anterior à data de início. Por favor, verifique os campos inseridos.';

/** Registers a night of sleep, or changes the one that it was opened with. */
export function MedicaoFormSono() {
  const { record } = useParams<MedicaoRoutes['MedicaoFormSono']>();
  const navigation = useNavigation<MedicaoRoutes>();
  const [long, setLong] = useState<NovoRegistro>();
  const [isAsking, setAsking] = useState(false);

  const { send, isSending, isSent, uploader } = useSending({
    create: (sono: NovoRegistro) =>
      record ? updateRegistroTimeline({ ...sono, id: record.id }) : criaRegistroTimeline(sono),
    taken: () => say('success', `Sono ${record ? 'editado' : 'adicionado'} com sucesso`),
    done: navigation.goBack,
  });

  function submit(noite: Noite) {
    const sono = toSono(noite);
    if (sono.valor < 0) return say('error', ENDS_TOO_EARLY);
    if (sono.valor <= LONG) return send(sono);
    setLong(sono);
    setAsking(true);
  }

  return (
    <Content title={TITLE}>
      <View style={styles.card}>
        <Form
          campos={sonoFormFields}
          initialState={record && answersOf(record)}
          onSubmit={(values) => submit(values as Noite)}
          submitButton={{ label: 'salvar', loading: isSending }}
          useZeloraStyle
        >
          <LeaveForm isSafe={isSending || isSent} />
        </Form>
        <AcompanharMedicoes atribute="sono" />
      </View>
      <MedicaoFormSonoModal
        isVisible={isAsking}
        onCancel={() => setAsking(false)}
        onConfirm={() => long && send(long)}
      />
      {uploader}
    </Content>
  );
}

interface MedicaoFormSonoModalProps {
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: () => unknown;
}

const TITLE = timelineAtributesTitles.sono;

const MedicaoFormSonoModal = (props: MedicaoFormSonoModalProps) => (
  <Confirm {...props} cancelLabel="Não" confirmLabel="Sim" confirmOnHide modal={{ name: TITLE }}>
    <View style={styles.question}>
      <svgIcons.TempoSonoWarning />
      <Text accessibilityRole="header" look="title">
        {TITLE}
      </Text>
      <Text look="detail" style={styles.text}>
        Você está registrando um tempo de sono acima de 12h, confirma a inclusão?
      </Text>
    </View>
  </Confirm>
);

const styles = StyleSheet.create({
  card: { ...borderWithRadius, borderColor: colors.borderLightGray, padding: space.m },
  question: { alignItems: 'center', gap: space.m },
  text: { textAlign: 'center' },
});
