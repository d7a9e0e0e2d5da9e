import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import {
  buscaRegistro,
  gravaRegistroTimeline,
  type NovoRegistro,
  type RegistroTimeline,
  timeline,
  timelineAtributesTitles,
} from '@/features/timeline';
import { useSending } from '@/forms/attachments/useSending';
import { Form, type Renewable } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { useComplaint } from '@/forms/useComplaint';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { MedicaoRoutes } from '../routes';
import { AcompanharMedicoes } from './AcompanharMedicoes';
import { type Noite, noiteDe, sonoFormFields, toSono } from './noite';

const TITLE = timelineAtributesTitles.sono;

/** Longer nights may be a slip. */
const LONG = 12 * 60;

const ENDS_TOO_EARLY =
  'A data de término do sono não pode ser anterior à data de início. Por favor, verifique os campos inseridos.';

/** Registers a night of sleep, or changes the one that it was opened with. */
export function MedicaoFormSono() {
  const { record } = useParams<MedicaoRoutes, 'MedicaoFormSono'>();
  const stored = useLoad(buscaRegistro, record && [record], { of: timeline, given: record });

  return (
    <Content title={TITLE}>
      {record ? (
        <LoadToChange gone="Esta medição não está mais nos seus registros" load={stored}>
          {(data) => <Formulario load={stored} record={data} />}
        </LoadToChange>
      ) : (
        <Formulario />
      )}
    </Content>
  );
}

function Formulario({ record, load }: { record?: RegistroTimeline; load?: Renewable }) {
  const navigation = useNavigation<MedicaoRoutes>();
  const [long, setLong] = useState<NovoRegistro>();
  const [isAsking, setAsking] = useState(false);
  const complain = useComplaint();

  const { send, isSending, isSafe, uploader } = useSending({
    create: (sono: NovoRegistro) => gravaRegistroTimeline(sono, record?.id),
    taken: () => say('success', `Sono ${record ? 'editado' : 'adicionado'} com sucesso`),
    done: navigation.goBack,
  });

  function submit(noite: Noite) {
    const sono = toSono(noite);
    complain(sono.valor < 0 ? ENDS_TOO_EARLY : undefined);
    if (sono.valor < 0) return;
    if (sono.valor <= LONG) return send(sono);
    setLong(sono);
    setAsking(true);
  }

  return (
    <>
      <View style={styles.card}>
        <Form
          campos={sonoFormFields}
          initialState={record && noiteDe(record)}
          load={load}
          onSubmit={(values) => submit(values as Noite)}
          submitButton={{ label: 'salvar', loading: isSending }}
          useZeloraStyle
        >
          <LeaveForm isSafe={isSafe} />
        </Form>
        <AcompanharMedicoes atribute="sono" />
      </View>
      <MedicaoFormSonoModal
        isVisible={isAsking}
        onCancel={() => setAsking(false)}
        onConfirm={() => long && send(long)}
      />
      {uploader}
    </>
  );
}

interface MedicaoFormSonoModalProps {
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: () => unknown;
}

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
