import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** One notification topic of the member; `valorTag` is "true" when they receive it. */
export interface TagNotificacao {
  nomeTag: string;
  valorTag: string;
}

declare module '@/core/store' {
  interface StateTree {
    configuracoes: { notificacoes: { tags: TagNotificacao[] } };
  }
}

const slice = createSlice({
  name: 'configuracoes',
  initialState: { notificacoes: { tags: [] as TagNotificacao[] } },
  reducers: {
    setTagsNotificacoes(state, { payload }: PayloadAction<TagNotificacao[]>) {
      state.notificacoes.tags = payload;
    },
    setTag(state, { payload }: PayloadAction<Partial<TagNotificacao> & { nomeTag: string }>) {
      const { tags } = state.notificacoes;
      const known = tags.find(({ nomeTag }) => nomeTag === payload.nomeTag);
      if (known) Object.assign(known, payload);
      else tags.push(payload as TagNotificacao);
    },
  },
});

export const { setTagsNotificacoes, setTag } = slice.actions;
export const notificationSlices = { configuracoes: { reducer: slice.reducer } } as const;
