import { failure, type Outcome, success } from '@/core/http';
import { getState } from '@/core/store';
import { fromPhone } from '@/platform/phoneError';
import {
  DeviceEnum,
  deviceSdk,
  type PairedDeviceRecord,
  type WeightBalanceReading,
} from '../device-layer';
import { type UserDeviceState, userDeviceInUse } from '../device-layer/slice';

const { connection, weightBalance } = deviceSdk;

const REFUSED =
  'A balança não aceitou os seus dados. Confira se ela está ligada e por perto, e tente novamente.';

const LONGEST = 5000;

/** Whom a scale was told to weigh. It forgets them when it leaves. */
interface Told {
  scale: PairedDeviceRecord;
  user: UserDeviceState;
  isTaken: boolean;
  end: Promise<Outcome>;
}
let told: Told | undefined;

function scaleNear() {
  const { connectedDevice } = connection;
  return connectedDevice?.sdk === DeviceEnum.HC900 ? connectedDevice : undefined;
}

/** It reckons fat, water and muscles from that. With no scale near there is nobody to tell. */
export async function tellScale(): Promise<Outcome> {
  const scale = scaleNear();
  const user = userDeviceInUse(getState());
  if (!scale || !user.firstValues) return success(undefined);
  if (told?.scale === scale && told.user === user) return told.end;

  const { age, gender, height, peopleType } = user;
  const data = { age, gender, height, peopleType };
  const telling: Told = {
    scale,
    user,
    isTaken: false,
    end: fromPhone(() => weightBalance.setUserInfoWeightBalance(data), LONGEST).then(
      () => {
        telling.isTaken = true;
        return success(undefined);
      },
      () => {
        // The next try tells it again.
        if (told === telling) told = undefined;
        return scaleNear() === scale ? failure(REFUSED) : success(undefined);
      },
    ),
  };
  told = telling;
  return telling.end;
}

/** Tells each scale that connects, before somebody stands on it. Returns what ends that. */
export const tellScales = () => connection.connectedDeviceListener.on(() => void tellScale());

const knowsWhom = () =>
  told?.isTaken === true && told.scale === scaleNear() && told.user === userDeviceInUse(getState());

export interface Pesagem {
  /** None when nobody stands on it. */
  kg: number;
  /** It has settled: this is the weight. */
  isStabilized: boolean;
  /** What it has reckoned besides. Of somebody whom it doesn't know that is another one's. */
  corpo?: WeightBalanceReading;
}

/** Listens to the scale, which knows whom it weighs. */
export function onPesagem(hear: (pesagem: Pesagem) => void) {
  const stopTelling = tellScales();
  const stopHearing = weightBalance.onRealtimeWeightBalance((reading) =>
    hear({
      kg: reading.weight_kg ?? 0,
      isStabilized: reading.isStabilized ?? false,
      corpo: knowsWhom() ? reading : undefined,
    }),
  );
  return () => {
    stopTelling();
    stopHearing();
  };
}
