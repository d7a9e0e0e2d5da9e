import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BloodPressureReading, WeightBalanceUserInfo } from './records';

interface UserDeviceState extends WeightBalanceUserInfo {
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
    userDevice: UserDeviceState;
    deviceController: DeviceControllerState;
    bloodPressureDevice: BloodPressureDeviceState;
  }
}

/**
 * Whom the scale weighs. Start does without the enumerations: 0 is their `masculino` and `NORMAL`.
 */
const userDevice = createSlice({
  name: 'userDevice',
  initialState: {
    age: 0,
    gender: 0,
    height: 0,
    firstValues: false,
    peopleType: 0,
  } as UserDeviceState,
  reducers: {
    setDataUserDevice: (state, { payload }: PayloadAction<Partial<UserDeviceState>>) => ({
      ...state,
      ...payload,
    }),
  },
});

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
 * it: they outlast a visit to another contract.
 */
export const deviceSlices = {
  userDevice: { reducer: userDevice.reducer },
  deviceController: { reducer: deviceController.reducer, owner: 'login' },
  bloodPressureDevice: { reducer: bloodPressureDevice.reducer, owner: 'login' },
} as const;
