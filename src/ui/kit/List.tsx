import { ListBody, type ListBodyProps } from './ListBody';
import { useContentStyle } from './useContentStyle';

export interface ListProps<Row> extends ListBodyProps<Row> {
  padding?: boolean;
}

/** A list without a frame: under a `Header`, in a tab or a sheet. Never in what scrolls itself. */
export function List<Row>({ padding = true, ...body }: ListProps<Row>) {
  const contentStyle = useContentStyle(padding);
  return <ListBody {...body} contentStyle={contentStyle} />;
}
