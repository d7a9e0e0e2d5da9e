/*
 * Lets the member turn appointment reminders on and tick the channels for them. The choice is
 * owned by the parent: each touch sends a new `LembretesChoice`, and `lembretesOf` later turns it
 * into the list of channel names to ask for.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Checkbox } from '@/forms/Checkbox';
import { MenuItemSwitch } from '@/ui/kit/MenuItemSwitch';
import { space } from '@/ui/theme';

/**
 * Fixes the order of the boxes on screen, whatever the order in the store.
 */
const CANAIS = ['NOTIFICACAO', 'EMAIL', 'SMS', 'WHATSAPP'] as const;

/**
 * Turning the switch off keeps the ticks: `{ isOn: false, canais: { EMAIL: true } }` asks for
 * nothing, and turning it on again brings EMAIL back.
 */
export interface LembretesChoice {
  isOn: boolean;
  /** In the order in which they were first touched. */
  canais: { [Canal in (typeof CANAIS)[number]]?: boolean };
}

/**
 * One shared object, which works because changes here build new objects instead of altering it.
 */
export const NO_LEMBRETES: LembretesChoice = { isOn: false, canais: {} };

/** Only what the member sees ticked is asked for. */
export const lembretesOf = ({ isOn, canais }: LembretesChoice) =>
  Object.entries(canais).flatMap(([nome, isTicked]) => (isOn && isTicked ? nome : []));

interface LembretesProps {
  value: LembretesChoice;
  onChange: (value: LembretesChoice) => void;
}

export function Lembretes({ value: { isOn, canais }, onChange }: LembretesProps) {
  const offered = useAppSelector(({ beneficiario }) => beneficiario.lembretesAgendaMedica);

  return (
    <>
      <MenuItemSwitch
        label="Receber lembrete de agendamento"
        line
        onChange={(next) => onChange({ isOn: next, canais })}
        style={styles.switch}
        value={isOn}
      />
      {isOn && (
        <View style={styles.boxes}>
          {CANAIS.map((canal) => {
            // The store's description serves as the label. A channel that isn't offered, or has no
            // description, gets no box.
            const label = offered?.find(({ nome }) => nome === canal)?.descricao;
            return label ? (
              <Checkbox
                key={canal}
                label={label}
                onChange={(isTicked) =>
                  onChange({ isOn, canais: { ...canais, [canal]: isTicked } })
                }
                value={canais[canal]}
              />
            ) : null;
          })}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  switch: { marginHorizontal: -space.m },
  boxes: { gap: space.l, marginBottom: space.s, marginTop: space.m },
});
