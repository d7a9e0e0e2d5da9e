import { render, screen } from '@testing-library/react-native';
import { Link } from './Link';

it.each([true, false])('says to phones whether what it unfolds is in view: %s', (isExpanded) => {
  render(<Link isExpanded={isExpanded} label="Pesquisar" />);
  // What a phone's view gets: it knows no `aria-expanded` here.
  expect(screen.getByRole('link').props.accessibilityState).toMatchObject({ expanded: isExpanded });
});
