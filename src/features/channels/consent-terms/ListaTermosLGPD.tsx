/*
 * Lists the consent terms for the member's card, each with a mark for its status, and opens the
 * one pressed in a modal to be read and answered. An answer comes back through `replace`, which
 * puts the changed term into the loaded list, so the row and the modal both show it without a new
 * request. If a load is under way at that moment, the `answered` topic has it done again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { topic } from '@/core/topic';
import { getListTermos, type TermoConsentimento, TermoStatus } from '@/features/identity';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { CardItem } from '@/ui/kit/CardItem';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { findTermo, ModalTermoLGPD } from './ModalTermoLGPD';

/** Only for a list that is on its way while one is answered: no other is asked for anew. */
const answered = topic();

/** What the member agrees to about the use of their data, or not. */
export function ListaTermosLGPD() {
  const cartao = useUsuario()?.cartao;
  // Without a card there are no arguments to load with, and the list drawn below is given empty
  // data, so the empty state can show.
  const list = useLoad(getListTermos, cartao && [cartao], { of: answered });
  // Closing only sets `visible` to false and keeps the item, so the modal stays mounted with its
  // text while it hides.
  const [modal, setModal] = useState<{ item: TermoConsentimento; visible: boolean }>();

  // Swaps the term with the same id and keeps the order of the list; if the id is no longer there,
  // nothing changes.
  function replace(item: TermoConsentimento) {
    list.update((termos) =>
      termos.map((termo) =>
        termo.idTermoConsentimento === item.idTermoConsentimento ? item : termo,
      ),
    );
    // A load that began before the answer may still bring the term with its old status and undo
    // the swap above.
    if (list.isLoading) answered.changed();
  }

  return (
    <>
      <ListContent
        empty={
          <EmptyState
            text="Você encontrará aqui os termos de consentimento para aceitar/visualizar"
            title="Nenhum termo encontrado"
          />
        }
        list={cartao ? list : { ...list, data: [] }}
        renderRow={(item) => (
          <TermoRow item={item} onPress={() => setModal({ item, visible: true })} />
        )}
        rowKey={({ idTermoConsentimento }) => idTermoConsentimento}
        skeleton={<ListaLoading />}
        title="Termos de consentimento"
      />
      {modal && (
        <ModalTermoLGPD
          cartao={cartao ?? ''}
          // The list may be renewed while one is read.
          item={findTermo(list.data, modal.item) ?? modal.item}
          key={modal.item.idTermoConsentimento}
          list={list}
          onClose={() => setModal({ ...modal, visible: false })}
          onFinish={replace}
          visible={modal.visible}
        />
      )}
    </>
  );
}

/**
 * Serves for pending terms and also for a status that `MARKS` doesn't know, since `TermoRow` falls
 * back to it.
 */
const PENDENTE: IconProps = { name: 'info', color: colors.red, accessibilityLabel: 'Pendente' };

const MARKS: Partial<Record<string, IconProps>> = {
  [TermoStatus.CONSENTIDO]: {
    name: 'check-circle',
    color: colors.limeGreen,
    accessibilityLabel: 'Aceito',
  },
  [TermoStatus.NAO_CONSENTIDO]: {
    name: 'error-circle',
    color: colors.mediumGray,
    accessibilityLabel: 'Rejeitado',
  },
};

const TermoRow = ({ item, onPress }: { item: TermoConsentimento; onPress: () => void }) => (
  <CardItem onPress={onPress}>
    <View style={styles.row}>
      <Icon size={22} {...(MARKS[item.status] ?? PENDENTE)} />
      <View style={flex}>
        <Text look="strong">{item.titulo}</Text>
        {item.beneficiarioResponsavel ? (
          <Text look="caption">{item.beneficiarioResponsavel}</Text>
        ) : null}
      </View>
    </View>
  </CardItem>
);

const HEIGHT = 64;

const ListaLoading = () => (
  <Skeleton blocks={[{ height: HEIGHT }, { height: HEIGHT }, { height: HEIGHT }]} />
);

/**
 * Takes `space.s + space.xs + 1` off at the top and at the bottom, so a row with that much around
 * it comes to `HEIGHT`, like a block of the skeleton. If the two spaces were 8 and 4, that would
 * be 64 - 26 = 38. Being a minimum, it lets a longer title grow the row.
 */
const styles = StyleSheet.create({
  row: { ...row, gap: space.m, minHeight: HEIGHT - 2 * (space.s + space.xs + 1) },
});
