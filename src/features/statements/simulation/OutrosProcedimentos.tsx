/*
 * Lets the member gather procedures by search, set their quantities and send them off to be
 * simulated. The list lives in this screen's state; `evento` identifies an item throughout, which
 * is why adding refuses duplicates and why counting, removing and the row keys can rely on it. A
 * successful simulation is handed whole to the result screen, so that one has nothing to load.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Counter } from '@/ui/kit/Counter';
import { ScrolledButton } from '@/ui/kit/FixedBottom';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { useHasShrunk } from '@/ui/kit/useHasShrunk';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { BuscaProcedimentos } from '../procedures/BuscaProcedimentos';
import { ForWhom, lineAbove } from '../procedures/parts';
import type { Procedimento } from '../procedures/services';
import { ProcedimentoName } from './parts';
import type { SimulacaoRoutes } from './routes';
import { getSimulacao, type ItemSimulacao } from './services';
import { OUTROS_TITLE } from './texts';

/** The member's own list of procedures. It stays beneath its result, to be changed and sent again. */
export function OutrosProcedimentos() {
  const navigation = useNavigation<SimulacaoRoutes>();
  const { user, custo } = useParams<SimulacaoRoutes, 'OutrosProcedimentosSimularCoparticipacao'>();
  // Searching by description is a separate right for costs and for co-payments, so the flow
  // decides which one is asked for.
  const allowSearchDescription = usePermission(
    custo ? F.PAGE_SIMULAR_CUSTOS_DESC : F.PAGE_SIMULAR_COPARTICIPACAO_DESC,
  );
  const [items, setItems] = useState<ItemSimulacao[]>([]);
  // Goes with the blocked touches below: when a row is removed the next one moves up under the
  // finger, and the second half of a double tap would remove that one too.
  const hasShrunk = useHasShrunk(items.length);
  // Moves on only when an answer has come. After a failure the member is still here with the list
  // intact and can press again.
  const [simulate, isSimulating] = usePress(getSimulacao, {
    done: (detalhe) => navigation.navigate('DetalhesSimulacao', { user, custo, detalhe }),
  });

  function add(procedimento: Procedimento) {
    // Without a code the item could be neither told apart from others nor counted or removed.
    if (!procedimento.evento) return;
    if (items.some(({ evento }) => evento === procedimento.evento)) {
      say('warning', 'O item já esta em sua lista');
      return;
    }
    // The found procedure is spread whole, because fields that no row shows are sent along with
    // the simulation too. New items go last and start at 1.
    setItems([...items, { ...procedimento, qtde: 1 }]);
    say('success', 'Item adicionado com sucesso');
  }

  // Works on the latest list, not the rendered one, so quick taps add up: from 1, two steps of +1
  // give 3. The floor of 1 means that subtracting never removes an item: 1 - 1 = 0 becomes 1.
  const count = ({ evento }: ItemSimulacao, by: number) =>
    setItems((before) =>
      before.map((item) =>
        item.evento === evento ? { ...item, qtde: Math.max(1, item.qtde + by) } : item,
      ),
    );

  // The only way out of the list, as the counter stops at 1.
  const remove = ({ evento }: ItemSimulacao) =>
    setItems((before) => before.filter((item) => item.evento !== evento));

  return (
    <HeaderPage title={OUTROS_TITLE}>
      <View style={styles.intro}>
        <ForWhom user={user} />
        <Text look="detail">Adicione procedimentos para fazer a simulação.</Text>
      </View>
      {/* What is being simulated stays as it was sent: its result speaks of this list. */}
      <View pointerEvents={hasShrunk || isSimulating ? 'none' : 'auto'} style={styles.list}>
        {items.map((item) => (
          <Item
            item={item}
            key={item.evento}
            onCount={(by) => count(item, by)}
            onRemove={() => remove(item)}
          />
        ))}
        <BuscaProcedimentos
          allowSearchDescription={allowSearchDescription}
          buttonLabel="Adicionar procedimento"
          buttonType="transparentGreen"
          cartao={user.numero}
          onSelect={add}
        />
        {items.length > 0 && (
          <ScrolledButton>
            <Button
              label="SIMULAR"
              loading={isSimulating}
              onPress={() => simulate(user.numero, items)}
              type="green"
            />
          </ScrolledButton>
        )}
      </View>
    </HeaderPage>
  );
}

interface ItemProps {
  item: ItemSimulacao;
  onCount: (by: number) => void;
  onRemove: () => void;
}

function Item({ item, onCount, onRemove }: ItemProps) {
  // Names the item in the labels of the counter and the remove button, so that a screen reader can
  // tell the rows apart; the code steps in where there is no description.
  const name = item.descricao || `${item.evento}`;

  return (
    <View style={[lineAbove, styles.item]}>
      <ProcedimentoName of={item} />
      <View style={row}>
        <Counter
          of={name}
          onAdd={() => onCount(1)}
          onSubtract={() => onCount(-1)}
          style={flex}
          value={item.qtde}
        />
        <Touchable accessibilityLabel={`Remover ${name}`} onPress={onRemove} style={styles.remove}>
          <Icon color={colors.red} name="trash-alt" size={20} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: space.s },
  list: { gap: space.m },
  item: { gap: space.s, paddingTop: space.m },
  remove: { alignItems: 'center', height: TOUCH_SIZE, justifyContent: 'center', width: TOUCH_SIZE },
});
