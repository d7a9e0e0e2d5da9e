import type { ReactTestRendererJSON } from 'react-test-renderer';

type Drawn = ReactTestRendererJSON | string;

/** What tells a member, or their screen reader, something of an element. */
const TELLING = [
  'accessibilityLabel',
  'accessibilityRole',
  'aria-label',
  'placeholder',
  'role',
  'value',
];

const isHidden = ({ props }: ReactTestRendererJSON) =>
  props['aria-hidden'] ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

function visible(drawn: Drawn): Drawn[] {
  if (typeof drawn === 'string') return [drawn];
  if (isHidden(drawn)) return [];
  const children = (drawn.children ?? []).flatMap(visible);
  const isTelling = drawn.type === 'Text' || TELLING.some((name) => drawn.props[name] != null);
  return isTelling ? [Object.assign(drawn, { children })] : children;
}

/** What can be read: no screen beneath the one in view, and nothing that only lays others out. */
export const inView = (root: ReactTestRendererJSON) =>
  Object.assign(root, { children: (root.children ?? []).flatMap(visible) });
