import { Content, type ContentProps } from './Content';
import { Load, type LoadProps } from './Load';
import { usePull } from './usePull';

interface LoadContentProps<T>
  extends Omit<ContentProps, 'children' | 'refreshControl'>,
    Omit<LoadProps<T>, 'block' | 'fullSize'> {}

/** A screen that shows one thing that is loaded: the frame of `Content` around a `Load`. */
export function LoadContent<T>({
  load,
  children,
  skeleton,
  failure,
  ...frame
}: LoadContentProps<T>) {
  const refreshControl = usePull(load);
  return (
    <Content {...frame} refreshControl={refreshControl}>
      <Load {...{ load, skeleton, failure }}>{children}</Load>
    </Content>
  );
}
