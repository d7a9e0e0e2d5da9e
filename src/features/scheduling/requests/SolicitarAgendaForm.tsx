/*
 * Gathers the card, the city and the specialty or doctor's name for a search, and hands them to
 * the screen that lists the doctors. The form holds the values; its onChange copies the city and
 * the specialty into state, from which the loads and the specialty check take their arguments. A
 * change of card reloads the cities and looks for the picked one in the new list. A press of the
 * button waits for the specialty check before it navigates. The drafts of requests are read here
 * to decide how the screen may be left.
 */
import { useEffect, useRef, useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { GiveUp } from '@/forms/draft';
import { Form, type FormHandle, type Rule } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { searchIn, searchInCity } from '../searchIn';
import { areOnTheirWay, usePedidos } from './draft';
import type { CidadeAgenda, EspecialidadeAgenda } from './records';
import type { AgendaOnlineRoutes } from './routes';
import { getCidades, getEspecialidades } from './services';
import { useEspecialidadeLivre } from './useEspecialidadeLivre';

const SHORTEST_NAME = 3;

const oneOfBoth: Rule = (_, { especialidade, medico }) =>
  especialidade || medico?.trim() ? undefined : 'Informar ao menos um dos campos';

/**
 * Spaces around the name don't count: " AN " has two letters and is refused. An empty name is no
 * error by itself but falls through to oneOfBoth, which is content if a specialty was chosen.
 */
const doctorsName: Rule = (name: string | undefined, values) =>
  name?.trim() && name.trim().length < SHORTEST_NAME
    ? 'Informar ao menos 3 caracteres'
    : oneOfBoth(name, values);

/**
 * Each card has a list of its own, where a number may be another city's. Not every city in it bears
 * the public code.
 */
const isSameCity = (a: CidadeAgenda, b: CidadeAgenda) =>
  a.txCodigoIbge && b.txCodigoIbge
    ? a.txCodigoIbge === b.txCodigoIbge
    : a.cdCidade === b.cdCidade && a.cdEstado === b.cdEstado && a.txCidade === b.txCidade;

/** For whom, where and with which kind of doctor an appointment is wanted. */
export function SolicitarAgendaForm() {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const params = useParams<AgendaOnlineRoutes, 'SolicitarAgendaForm'>();
  const byName = usePermission(F.FUNC_AGENDA_ONLINE_NOME_MEDICO);
  const isInView = useInView();
  const pedidos = usePedidos();
  const isOnItsWay = areOnTheirWay(pedidos.data);
  const form = useRef<FormHandle>(null);
  const [cartao, setCartao] = useState(params.cartao);
  const [picked, setPicked] = useState<CidadeAgenda>();
  const [especialidade, setEspecialidade] = useState<EspecialidadeAgenda>();

  const cidades = useLoad(getCidades, [cartao.numero]);
  // The pick is looked up in the present card's list, because that list's own record goes into the
  // later calls. If the picked city is number 7 and another card lists the same public code under
  // 70, the specialties are asked for with 70.
  const cidade = picked && cidades.data?.find((each) => isSameCity(each, picked));
  const especialidades = useLoad(getEspecialidades, cidade && [cartao.numero, cidade]);
  const isFree = useEspecialidadeLivre(cartao.numero, especialidade, () =>
    form.current?.changeFormValue('especialidade', undefined),
  );

  // Another card may be served in other cities.
  const isUnserved = Boolean(picked && !cidade && !cidades.isLoading);
  // The flag waits for the load to end, since a list that is still on its way may have no match
  // yet either, and the pick would be lost for nothing. The form is changed in an effect because
  // rendering must not do it.
  useEffect(() => {
    if (isUnserved) form.current?.changeFormValue('cidade', undefined);
  }, [isUnserved]);

  async function search(values: { medico?: string }) {
    // Nothing is searched without a match in the card's list, nor when the check ends in a
    // refusal.
    if (!cidade || !(await isFree())) return;
    // What is searched for is what the member sees: a change during the wait asks for a new press.
    if (form.current?.getValue() !== values || !isInView()) return;
    // A missing specialty travels as null and a missing name as an empty text. Without a specialty
    // the next screen allows one doctor.
    navigation.navigate('SolicitarAgendaSelecao', {
      cartao,
      cidade,
      especialidade: especialidade ?? null,
      medico: values.medico ?? '',
    });
  }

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
              errorMsg: 'Serviço não disponível para a cidade solicitada',
              search: 'txCidade',
              valueFormat: ({ txCidade, txSiglaEstado }: CidadeAgenda) =>
                [txCidade, txSiglaEstado].filter(Boolean).join(' - '),
            },
          },
          {
            type: 'search',
            field: {
              name: 'especialidade',
              required: !byName,
              validation: byName ? oneOfBoth : undefined,
            },
            props: {
              ...searchInCity(picked, especialidades),
              label: 'Especialidade',
              search: 'txEspecialidade',
              valueFormat: (each: EspecialidadeAgenda) => each.txEspecialidade ?? '',
            },
          },
          {
            type: 'text',
            field: { name: 'medico', validation: byName ? doctorsName : undefined },
            conditionToRender: () => byName,
            props: { label: 'Médico', autoCapitalize: 'characters' },
          },
        ]}
        header={<UserCardSelect initialValue={params.cartao} onChange={setCartao} />}
        onChange={(values) => {
          setPicked(values.cidade);
          setEspecialidade(values.especialidade);
        }}
        onSubmit={search}
        ref={form}
        submitButton={{
          label: 'BUSCAR',
          loading: especialidades.isLoading || (picked && cidades.isLoading),
        }}
      />
      <GiveUp draft={{ ...pedidos, isBegun: pedidos.isBegun && !isOnItsWay }} />
      <HoldScreen mayLeave when={pedidos.isBegun && isOnItsWay} />
    </Content>
  );
}
