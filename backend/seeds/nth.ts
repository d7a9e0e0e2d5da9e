/** An item of a list that begins again at its end. */
export const nth = <Item>(list: readonly Item[], index: number) =>
  list[index % list.length] as Item;
