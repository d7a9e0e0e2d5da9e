/*
 * Gathers what a member wants from a medical appointment and, on submit, turns it into a
 * `FiltroAgenda` handed to the 'AgendaDisponibilidade' route. The chosen card and city live in
 * component state beside the form's own values, because the option hooks need them to load cities,
 * specialties and doctors. Picking a city updates that state and clears the specialty; picking
 * another card may clear the doctor. Visitors get a plain text field for the doctor's name in
 * place of the search, and the same test that shows this field decides at submit which value is
 * read.
 */
import { useRef, useState } from 'react';
import { compactDay } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useToday } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { Form, type FormHandle, REQUIRED } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { usePermitted } from '../appointments/outraCidade';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import { searchIn, searchInCity } from '../searchIn';
import { AgendaOnlineButton } from './AgendaOnlineButton';
import {
  type CidadeOpcao,
  type EspecialidadeOpcao,
  type FiltroAgenda,
  NOME_DO_TIPO,
  periodLimits,
} from './agenda';
import { cidadeOf, type MedicoOpcao, useCidades, useEspecialidades, useMedicos } from './options';

/**
 * The empty value stands for no preference. Submit yields the same '' when the field is untouched
 * or hidden, so the filter needs no third state.
 */
const TIPOS = [
  { label: 'Qualquer', value: '' },
  { label: NOME_DO_TIPO.TELEATENDIMENTO, value: 'TELEATENDIMENTO' },
  { label: NOME_DO_TIPO.PRESENCIAL, value: 'PRESENCIAL' },
] as const;

/**
 * Shares the `dias` field with the day counts, so it must stay different from each of them. It is
 * tested before `Number` is applied, so it never reaches the filter as zero days.
 */
const OWN_PERIOD = '0';

const PERIODOS = [
  ...['7', '15', '30'].map((value) => ({ label: `Próximos ${value} dias`, value })),
  { label: 'Escolher período', value: OWN_PERIOD },
];

/**
 * Used both to show the two date fields and to build the period, so the dates are read just when
 * the member could see them.
 */
const hasOwnPeriod = ({ dias }: { dias?: string }) => dias === OWN_PERIOD;

export function AgendaForm() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  // `first` stays the card the screen was opened with and only seeds the state and the card
  // picker; the filter takes the current `cartao`.
  const { cartao: first, atendimentoOutraCidade } = useParams<AgendaMedicaRoutes, 'AgendaForm'>();
  const visitante = useAppSelector(({ beneficiario }) => Boolean(beneficiario.visitante));
  const asksKind = usePermission(F.FUNC_AGENDA_MEDICA_FILTRO_TIPO_ATENDIMENTO);
  const hasAgendaOnline = usePermitted(F.FUNC_AGENDA_MEDICA_BUSCA, atendimentoOutraCidade);
  const form = useRef<FormHandle>(null);

  const limits = periodLimits(useToday());
  const [cartao, setCartao] = useState(first);
  // A copy of the form's city, needed outside the form by the specialty hook and `searchInCity`.
  // The form takes it only as its initial value; after that `onChange` keeps the two in step.
  const [cidade, setCidade] = useState(atendimentoOutraCidade && cidadeOf(atendimentoOutraCidade));
  const cidades = useCidades(cartao, atendimentoOutraCidade);
  const especialidades = useEspecialidades(cartao, cidade, atendimentoOutraCidade);
  // Visitors have no doctor search to fill, so the hook gets no card for them.
  const medicos = useMedicos(visitante ? undefined : cartao, atendimentoOutraCidade);

  function changeCartao(next: Cartao) {
    // Each card has a list of doctors of its own.
    const isOther = next.numero !== cartao.numero;
    // A doctor marked `outro` is typed by hand and belongs to no card's list, so he survives the
    // change. Choosing the same card number again also keeps the doctor.
    if (isOther && !form.current?.getValue().prestador?.outro)
      form.current?.changeFormValue('prestador', undefined);
    setCartao(next);
  }

  // True where the doctor's name is typed: for a visitor, or after picking the `outro` entry in
  // the doctor search.
  const typesName = ({ prestador }: { prestador?: MedicoOpcao }) =>
    visitante || Boolean(prestador?.outro);

  return (
    <Content fixedBar title="AGENDAR CONSULTA">
      <Form
        campos={[
          {
            type: 'search',
            field: { name: 'cidade', required: true },
            props: {
              ...searchIn(cidades),
              label: 'Cidade',
              search: 'nome',
              valueFormat: ({ nome }: CidadeOpcao) => nome,
            },
            onChange: setCidade,
            clears: ['especialidade'],
          },
          {
            type: 'search',
            field: {
              name: 'especialidade',
              // Specialty or doctor is enough: this rule and the one on `prestador` each accept
              // the other's value. A visitor can't pick a doctor, so for a visitor the specialty
              // is in effect required.
              validation: (value, { prestador }) => (value || prestador ? undefined : REQUIRED),
            },
            props: {
              ...searchInCity(cidade, especialidades),
              label: 'Especialidade',
              search: 'descricao',
              valueFormat: ({ descricao }: EspecialidadeOpcao) => descricao ?? '',
            },
          },
          {
            type: 'select',
            field: 'tipoAtendimento',
            conditionToRender: () => asksKind,
            props: { label: 'Atendimento', options: TIPOS },
          },
          {
            type: 'search',
            field: {
              name: 'prestador',
              validation: (value, { especialidade }) =>
                value || especialidade || visitante ? undefined : REQUIRED,
            },
            conditionToRender: () => !visitante,
            props: {
              ...searchIn(medicos),
              label: 'Médico',
              search: 'nomePrestador',
              valueFormat: ({ nomePrestador }: MedicoOpcao) => nomePrestador ?? '',
            },
          },
          {
            type: 'text',
            field: {
              name: 'prestadorNome',
              // A name of spaces alone counts as empty. It is demanded only after `outro` was
              // picked; a visitor may leave it blank.
              validation: (name, { prestador }) =>
                prestador?.outro && !name?.trim() ? REQUIRED : undefined,
            },
            conditionToRender: typesName,
            props: { label: visitante ? 'Médico' : 'Informar nome do médico', maxLength: 100 },
          },
          {
            type: 'select',
            field: { name: 'dias', required: true },
            props: { label: 'Data', options: PERIODOS },
          },
          {
            type: 'date',
            field: { name: 'dataInicio', required: 'whenShown' },
            conditionToRender: hasOwnPeriod,
            props: { ...limits, label: 'Data início' },
          },
          {
            type: 'date',
            field: { name: 'dataFim', required: 'whenShown' },
            conditionToRender: hasOwnPeriod,
            props: { ...limits, label: 'Data fim' },
          },
          {
            type: 'component',
            field: 'agendaOnline',
            conditionToRender: () => hasAgendaOnline,
            props: <AgendaOnlineButton />,
          },
        ]}
        header={<UserCardSelect initialValue={first} onChange={changeCartao} />}
        initialState={{ cidade, dias: '30' }}
        onSubmit={(values) => {
          // '15' becomes `{ dias: 15 }`, left relative so that `daysMeant` can count it from the
          // current day; '0' becomes the two chosen dates in compact form.
          const periodo = hasOwnPeriod(values)
            ? { dataInicial: compactDay(values.dataInicio), dataFinal: compactDay(values.dataFim) }
            : { dias: Number(values.dias) };
          // The doctor travels as a name only, typed or picked. Without the permission to ask for
          // the kind, `tipoAtendimento` is '' whatever the form holds.
          const filtroAgenda: FiltroAgenda = {
            cartao,
            cidade: values.cidade,
            especialidade: values.especialidade,
            prestador: typesName(values)
              ? values.prestadorNome?.trim()
              : values.prestador?.nomePrestador,
            periodo,
            tipoAtendimento: (asksKind && values.tipoAtendimento) || '',
          };
          navigation.navigate('AgendaDisponibilidade', { filtroAgenda, atendimentoOutraCidade });
        }}
        ref={form}
        submitButton={{ label: 'BUSCAR', loading: especialidades.isLoading }}
      />
    </Content>
  );
}
