import type { Loaded } from '@/core/hooks';

export type Options<Item> = Omit<Loaded<Item[]>, 'update'>;

/** The props of a search field whose list is loaded. */
export const searchIn = <Item>({ data, error, isLoading, reload }: Options<Item>) => ({
  list: data,
  loading: isLoading,
  onRetry: error && reload,
  placeholder: 'Selecione',
});

/** The same for what a city has: without one there is nothing to search. */
export const searchInCity = <Item>(cidade: unknown, options: Options<Item>) => ({
  ...searchIn(options),
  disabled: !cidade,
  inputPlaceholder: cidade ? 'Selecione' : 'Selecione uma cidade acima',
});
