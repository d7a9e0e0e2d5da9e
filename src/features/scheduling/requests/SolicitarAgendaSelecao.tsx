/*
 * Lists the doctors that match a search and sends a request to those ticked. The ticks live as
 * keys in the card's draft, not in this component, so they outlast the screen and are matched anew
 * with whatever list is loaded. The button opens the sheet and notes how many doctors are ticked;
 * what the member writes there comes back to submit, which compares that number with the present
 * ticks before it sends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { nameOf } from '@/core/member';
import { useParams } from '@/core/navigation';
import { useCartaoAtual } from '@/core/slices';
import { groupsOf } from '@/core/util/lists';
import { useComplaint } from '@/forms/useComplaint';
import { Button } from '@/ui/kit/Button';
import { FilterButtons } from '@/ui/kit/FilterButtons';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { ListContent } from '@/ui/kit/ListContent';
import { space } from '@/ui/theme';
import { AgendaMedicoItem } from './AgendaMedicoItem';
import { usePedido } from './draft';
import { ModalSolicitarAgenda } from './ModalSolicitarAgenda';
import type { MedicoAgenda } from './records';
import type { AgendaOnlineRoutes, Busca } from './routes';
import type { Contato } from './sending';
import { getMedicos } from './services';
import { useSolicitarAgenda } from './useSolicitarAgenda';

/** One doctor may have several offices. */
const keyOf = (medico: MedicoAgenda) => JSON.stringify(medico);

/** The doctors found, and how many of them one request may ask. Registers may list one twice. */
async function findDoctors(
  numero: string,
  { cidade, especialidade, medico }: Omit<Busca, 'cartao'>,
) {
  const filtro = { nomeMedico: medico.trim(), cdEspecialidade: especialidade?.cdEspecialidade };
  const outcome = await getMedicos(numero, cidade, filtro);
  if (!outcome.ok) return outcome;
  const { qtNroEspecialistasSelecao: most, medicos } = outcome.data;
  // A maximum of 0 empties the list whatever doctors came with it. Otherwise the first of each
  // group of equal keys stays, so entries that differ in any field, such as the office, remain
  // separate rows.
  const each = groupsOf(most === 0 ? [] : medicos, keyOf).map(([first]) => first);
  // With a specialty and a maximum of 3 the limit is 3. Without a specialty, or without a maximum,
  // it is 1.
  return success({ medicos: each, limit: (especialidade && most) || 1 });
}

export function SolicitarAgendaSelecao() {
  const params = useParams<AgendaOnlineRoutes, 'SolicitarAgendaSelecao'>();
  const { cidade, especialidade, medico } = params;
  const cartao = useCartaoAtual(params.cartao);
  const found = useLoad(findDoctors, [cartao.numero, { cidade, especialidade, medico }]);
  const { data, put } = usePedido(cartao.numero);
  /** How many doctors the open sheet is to ask; none while it is closed. */
  const [asked, setAsked] = useState(0);
  const [send, isSending] = useSolicitarAgenda({ cartao, cidade, especialidade, medico });

  const { medicos, limit = 0 } = found.data ?? {};
  // Ticks are the stored keys that the present list still contains, in the order of the list and
  // not of the presses. As a key holds the whole record, a doctor with one changed field comes
  // back unticked.
  const ticked = medicos?.filter((each) => data.medicos.includes(keyOf(each))) ?? [];
  // The request has arrived from an earlier press: there is nobody left to ask.
  if (asked > 0 && data.medicos.length === 0) setAsked(0);
  const complain = useComplaint();
  const warn = (message: string) => complain(message, 'warning');

  function toggle(selecionado: boolean, doctor: MedicoAgenda) {
    if (isSending) return;
    complain();
    // Built from the visible ticks, so the next change also drops stored keys that this list
    // doesn't contain.
    const others = ticked.filter((each) => each !== doctor).map(keyOf);
    if (!selecionado) put({ medicos: others });
    else if (ticked.length < limit) put({ medicos: [...others, keyOf(doctor)] });
    else warn(`Você pode selecionar até ${limit} ${limit > 1 ? 'médicos' : 'médico'}`);
  }

  function ask() {
    if (ticked.length > 0) setAsked(ticked.length);
    else warn('Escolha pelo menos 1 médico para enviar a solicitação');
  }

  // The sheet closes before it calls this, which sets asked to 0. The call still sees the earlier
  // number, because the sheet kept the function from the render in which it was submitted. With 2
  // asked and 1 still ticked, nothing is sent.
  function submit(contato: Contato) {
    complain();
    // The list may have been renewed beneath the sheet, without one of them.
    if (ticked.length === asked) send(contato, ticked);
    else warn('A lista de médicos mudou. Confira a sua escolha.');
  }

  const chips = [cidade.txCidade, especialidade?.txEspecialidade, medico.trim()];

  return (
    <>
      <ListContent
        above={
          <>
            <View style={styles.patient}>
              <InfoDestaque
                capitalize={false}
                label="Solicitação agenda para:"
                value={nameOf(cartao)}
              />
            </View>
            <FilterButtons options={chips.map((label, value) => ({ label, value, fixed: true }))} />
          </>
        }
        empty="Nenhum resultado encontrado."
        fixedBar
        footer={
          <Button
            borderRadius={false}
            label="SOLICITAR AGENDA"
            loading={isSending}
            loadingText="Enviando"
            onPress={ask}
            safeArea
            type="green"
          />
        }
        list={{ ...found, data: medicos }}
        padding={false}
        renderRow={(each) => (
          <AgendaMedicoItem
            medico={each}
            onToogleCheckbox={toggle}
            selecionado={ticked.includes(each)}
          />
        )}
        rowKey={(_, index) => index}
        separators
        title="AGENDAR CONSULTA"
      />
      <ModalSolicitarAgenda
        cartao={cartao.numero}
        onClose={() => setAsked(0)}
        onSend={submit}
        visible={asked > 0}
      />
    </>
  );
}

const styles = StyleSheet.create({ patient: { padding: space.m, paddingBottom: space.xs } });
