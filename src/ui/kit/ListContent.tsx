import { ContentFrame, type FrameProps } from './ContentFrame';
import { ListBody, type ListBodyProps } from './ListBody';

export interface ListContentProps<Row> extends FrameProps, ListBodyProps<Row> {}

/** A screen that is a list: the frame of `Content` around a `List`. */
export function ListContent<Row>({
  title,
  fixedBar,
  right,
  onBackPress,
  showBackButton,
  header,
  footer,
  padding,
  ...body
}: ListContentProps<Row>) {
  return (
    <ContentFrame
      {...{ title, fixedBar, right, onBackPress, showBackButton, header, footer, padding }}
    >
      {(under) => <ListBody {...body} {...under} />}
    </ContentFrame>
  );
}
