import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StateTree } from '@/core/store';
import type { BloodPressureReading, WeightBalanceUserInfo } from './records';

/** Whom the scale weighs. */
export interface UserDeviceState extends WeightBalanceUserInfo {
  /** The member has filled it in. */
  firstValues: boolean;
}

interface DeviceControllerState {
  /** When the last heart rate of a watch was taken that the phone's health record has. */
  lastTimestampHeart: number;
}

interface BloodPressureDeviceState {
  /** Those that still wait for the phone's health record. */
  registers: BloodPressureReading[];
}

declare module '@/core/store' {
  interface StateTree {
    /** By CPF: who acts for several weighs several. */
    userDevice: { [cpf: string]: UserDeviceState | undefined };
    deviceController: DeviceControllerState;
    bloodPressureDevice: BloodPressureDeviceState;
  }
}

/** Start does without the enumerations: 0 is their `masculino` and `NORMAL`. */
const UNKNOWN: UserDeviceState = {
  age: 0,
  gender: 0,
  height: 0,
  firstValues: false,
  peopleType: 0,
};

const userDevice = createSlice({
  name: 'userDevice',
  initialState: {} as StateTree['userDevice'],
  reducers: {
    setDataUserDevice: (
      state,
      { payload: { cpf, ...data } }: PayloadAction<Partial<UserDeviceState> & { cpf: string }>,
    ) => ({ ...state, [cpf]: { ...UNKNOWN, ...state[cpf], ...data } }),
  },
});

/** The data of the person in use. */
export const userDeviceInUse = ({ beneficiario, userDevice }: StateTree) =>
  userDevice[beneficiario.usuario?.cpf ?? ''] ?? UNKNOWN;

const deviceController = createSlice({
  name: 'deviceController',
  initialState: { lastTimestampHeart: 0 } as DeviceControllerState,
  reducers: {
    setDeviceTimestampLastHeart: (_, { payload }: PayloadAction<DeviceControllerState>) => payload,
  },
});

const bloodPressureDevice = createSlice({
  name: 'bloodPressureDevice',
  initialState: { registers: [] } as BloodPressureDeviceState,
  reducers: {
    addBloodPressureData: (_, { payload }: PayloadAction<BloodPressureReading[]>) => ({
      registers: payload,
    }),
  },
});

export const { setDataUserDevice } = userDevice.actions;
export const { setDeviceTimestampLastHeart } = deviceController.actions;
export const { addBloodPressureData } = bloodPressureDevice.actions;

/**
 * The phone's own health record is that of who signed in, and so are the mark and the readings for
 * it: they outlast a visit to another contract, as what the scale is told of each person does.
 */
export const deviceSlices = {
  userDevice: { reducer: userDevice.reducer, owner: 'login' },
  deviceController: { reducer: deviceController.reducer, owner: 'login' },
  bloodPressureDevice: { reducer: bloodPressureDevice.reducer, owner: 'login' },
} as const;
