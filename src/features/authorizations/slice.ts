import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface LiberacaoGuiaState {
  /** The member wants no more of the notice about the easy guide. */
  hideModalGuiaFacil: boolean;
}

declare module '@/core/store' {
  interface StateTree {
    liberacaoGuia: LiberacaoGuiaState;
  }
}

const liberacaoGuia = createSlice({
  name: 'liberacaoGuia',
  initialState: { hideModalGuiaFacil: false } as LiberacaoGuiaState,
  reducers: {
    setHideModalGuiaFacil(state, { payload }: PayloadAction<boolean>) {
      state.hideModalGuiaFacil = payload;
    },
  },
});

export const { setHideModalGuiaFacil } = liberacaoGuia.actions;

export const releaseSlices = {
  liberacaoGuia: { reducer: liberacaoGuia.reducer, owner: 'login' },
} as const;
