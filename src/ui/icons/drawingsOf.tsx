import type { SvgProps } from 'react-native-svg';
import type { Picture } from './Drawing';

/**
 * Makes icons of a table of pictures. They are no part of the start: the first icon that shows
 * loads the table and what draws it.
 */
export const drawingsOf =
  <Name extends string>(load: () => Record<Name, Picture>) =>
  (name: Name) =>
  (props: SvgProps) => {
    const { Drawing } = require('./Drawing') as typeof import('./Drawing');
    return <Drawing picture={load()[name]} {...props} />;
  };
