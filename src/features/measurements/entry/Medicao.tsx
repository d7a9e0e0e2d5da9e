import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing, validDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { announcePoints } from '@/features/points';
import {
  buscaRegistro,
  gravaRegistroTimeline,
  momentoDe,
  type NovoRegistro,
  timeline,
  timelineAtributesTitles,
} from '@/features/timeline';
import { TimelineForm } from '@/features/timeline/components';
import { useSending } from '@/forms/attachments/useSending';
import { changesOf } from '@/forms/engine/changes';
import type { FormHandle, Renewable } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { clock } from '@/platform/clock';
import { Content } from '@/ui/kit/Content';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { space } from '@/ui/theme';
import { shortened } from '../eventNames';
import type { MedicaoRoutes } from '../routes';
import { hasSituacoes, situacoesMedicao } from '../situacoes';
import { AcompanharMedicoes } from './AcompanharMedicoes';
import { DateInput } from './DateInput';
import { DispositivoSwitch } from './DispositivoSwitch';
import { medicaoFormFieldSets } from './medicaoFormFieldSets';
import { inicioNaRegua, isOnRegua, Regua } from './Regua';
import { answersOf, toMedicao } from './toMedicao';
import { useAparelho } from './useAparelho';

/** Registers a measurement, by hand or from a device, or changes the one that it was opened with. */
export function Medicao() {
  const { atribute, isNew, record } = useParams<MedicaoRoutes, 'Medicao'>();
  const navigation = useNavigation<MedicaoRoutes>();
  const edited = !isNew && record ? { ...record, atributo: atribute } : undefined;
  const stored = useLoad(buscaRegistro, edited && [edited], { of: timeline, given: edited });

  const help = {
    icon: 'help-outline' as const,
    onPress() {
      logEvent(`zl_mdc_${abbreviateWordWithFirstLetterFromSpacing(atribute)}_ajuda`);
      navigation.navigate('ComoMedir', { atribute });
    },
  };

  return (
    <Content
      right={atribute.startsWith('circunferencia') ? [help] : undefined}
      title={timelineAtributesTitles[atribute]}
    >
      {edited ? (
        <LoadToChange gone="Esta medição não está mais nos seus registros" load={stored}>
          {(data) => <Formulario atribute={atribute} load={stored} record={data} />}
        </LoadToChange>
      ) : (
        <Formulario atribute={atribute} isNew record={record} />
      )}
    </Content>
  );
}

type FormularioProps = MedicaoRoutes['Medicao'] & { load?: Renewable };

function Formulario({ atribute, isNew = false, record, load }: FormularioProps) {
  const edited = isNew ? undefined : record;
  const navigation = useNavigation<MedicaoRoutes>();
  const form = useRef<FormHandle>(null);
  const known = {
    momento: edited ? validDate(momentoDe(edited)) : undefined,
    valor: inicioNaRegua(atribute, record, isNew),
    // What a health platform has measured has none, and nobody knows it better.
    situacao: edited?.camposAtributo?.situacao || undefined,
  };
  const [begunAt, setBegunAt] = useState(clock.date);
  /** What the member has chosen otherwise, beside the fields of the form. */
  const [chosen, setChosen] = useState<Partial<typeof known>>({});
  /** The same before it is drawn: a busy phone may hear of "salvar" just after the ruler. */
  const latest = useRef(chosen);
  function choose(part: typeof chosen) {
    latest.current = changesOf({ ...known, ...latest.current, ...part }, known);
    setChosen(latest.current);
  }
  const { valor, situacao, momento = begunAt } = { ...known, ...chosen };

  const aparelho = useAparelho(atribute, isNew, ({ valor: measured, momento: at }) => {
    if (!Array.isArray(measured)) return choose({ momento: at, valor: measured });
    choose({ momento: at });
    form.current?.changeFormValue('valorMax', String(measured[0]));
    form.current?.changeFormValue('valorMin', String(measured[1]));
  });
  const { isUsed, lido, dispositivo } = aparelho;

  const { send, isSafe, uploader } = useSending({
    create: (medicao: NovoRegistro) => gravaRegistroTimeline(medicao, edited?.id),
    taken({ metadata }) {
      lido?.guardada?.();
      announcePoints(metadata?.gamificacao);
      say('success', `Medição ${isNew ? 'adicionada' : 'editada'} com sucesso!`);
    },
    done: navigation.goBack,
  });

  /** What is typed in place of a stored reading is not of its time. */
  function forgetStored() {
    choose({ momento: known.momento });
    form.current?.changeFormValue('valorMax', '');
    form.current?.changeFormValue('valorMin', '');
  }

  const title = timelineAtributesTitles[atribute];
  const initials = abbreviateWordWithFirstLetterFromSpacing(atribute);

  function save(registro: NovoRegistro) {
    logEvent(`zl_mdc_salvar_${shortened(atribute, 21)}`);
    const now = { ...known, ...latest.current };
    return send(toMedicao(registro, { ...now, momento: now.momento ?? begunAt, dispositivo }));
  }

  const fields = medicaoFormFieldSets[atribute]({
    regua: isOnRegua(atribute) ? (
      <Regua
        atribute={atribute}
        isMeasured={isUsed}
        lido={lido}
        onChange={(next) => choose({ valor: next })}
        record={record}
        value={valor}
      />
    ) : null,
    situacoes: hasSituacoes(atribute) ? (
      <HorizontalSelect
        accessibilityLabel="Situação"
        onChange={(next) => choose({ situacao: next })}
        options={situacoesMedicao[atribute]}
        value={situacao}
      />
    ) : null,
    situacao,
    isMeasured: isUsed,
  });

  return (
    <>
      <DateInput
        modalTitle={title}
        onChange={(moment) => {
          logEvent(`zl_mdc_${initials}_dateEditar`);
          choose({ momento: moment });
        }}
        value={momento}
      />
      {aparelho.conectado && (
        <DispositivoSwitch
          aparelho={aparelho.conectado}
          disabled={!aparelho.canSwitch}
          isAway={aparelho.isAway}
          isWaiting={isUsed && !lido}
          onChange={() => {
            logEvent(`zl_mdc_salvar_${atribute}_switch`);
            aparelho.toggle();
            if (lido && lido.momento < begunAt) forgetStored();
          }}
          value={isUsed}
        />
      )}
      <TimelineForm
        atribute={atribute}
        contentContainerStyle={styles.fields}
        form={{ fields }}
        initialState={answersOf(atribute, record, isNew)}
        load={load}
        onSubmit={save}
        ref={form}
        submitButton={{
          label: 'salvar',
          disabled: (isNew && hasSituacoes(atribute) && !situacao) || (isUsed && !lido),
        }}
      >
        <LeaveForm
          holdsMore={lido !== undefined || Object.keys(chosen).length > 0}
          isSafe={isSafe}
          onOpen={() => setBegunAt(clock.date())}
        />
      </TimelineForm>
      <AcompanharMedicoes
        atribute={atribute}
        onPress={() => logEvent(`zl_mdc_${initials}_salvar`)}
      />
      {uploader}
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: space.l } });
