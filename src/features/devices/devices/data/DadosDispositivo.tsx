/*
 * Picks the screen for a device by the typeDevice of the route and renders it without props.
 */
import { useParams } from '@/core/navigation';
import type { DispositivosRoutes, TypeDevice } from '../routes';
import { BloodPressure } from './BloodPressure';
import { ClockDevice } from './ClockDevice';
import { Glucometer } from './Glucometer';
import { WeightBalanceDevice } from './WeightBalanceDevice';

const SCREENS: Record<TypeDevice, () => React.JSX.Element> = {
  CLOCK: ClockDevice,
  WEIGHT_BALANCE: WeightBalanceDevice,
  BLOOD_PRESSURE: BloodPressure,
  GLUCOMETER: Glucometer,
};

/** What a device measures while the member looks at it. */
export function DadosDispositivo() {
  const { typeDevice } = useParams<DispositivosRoutes, 'Dados'>();
  const Screen = SCREENS[typeDevice];
  // The record covers each TypeDevice, but types aren't checked at run time: an unknown value
  // finds no screen, and nothing is drawn.
  return Screen ? <Screen /> : null;
}
