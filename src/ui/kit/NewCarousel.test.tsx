import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { advance, phone } from '@/testing';
import { NewCarousel, type NewCarouselProps } from './NewCarousel';

const hidden = { includeHiddenElements: true };

function show(props: Partial<NewCarouselProps<string>>) {
  const pressed = jest.fn();
  render(
    <NavigationContainer>
      <NewCarousel
        data={['Ana', 'Bia', 'Caio']}
        pageName="Cartão"
        renderItem={({ item }) => <Text onPress={() => pressed(item)}>{item}</Text>}
        width={400}
        {...props}
      />
    </NavigationContainer>,
  );
  return pressed;
}

const dots = () => screen.getByRole('adjustable');
const inFront = () => screen.getByText(/Ana|Bia|Caio/).props.children;

it('a page aside takes no press inside, and turns to itself', () => {
  const pressed = show({ loop: false });
  fireEvent.press(screen.getByText('Bia', hidden));
  expect(pressed).not.toHaveBeenCalled();

  const [next] = screen.getAllByTestId('page-aside', hidden);
  fireEvent.press(next as NonNullable<typeof next>);
  expect(dots()).toHaveAccessibilityValue({ text: 'Cartão 2 de 3' });
  fireEvent.press(screen.getByText('Bia'));
  expect(pressed.mock.calls).toEqual([['Bia']]);
});

it.each([
  [false, ['press', 'press', 'press'], ['Bia', 'Caio', 'Ana']],
  [false, ['decrement', 'increment', 'increment', 'increment'], ['Ana', 'Bia', 'Caio', 'Caio']],
  [true, ['decrement', 'press', 'press'], ['Caio', 'Ana', 'Bia']],
])('with loop %p the dots take %j to %j', (loop, actions, pages) => {
  show({ loop });
  const seen = actions.map((actionName) => {
    if (actionName === 'press') fireEvent.press(dots());
    else fireEvent(dots(), 'accessibilityAction', { nativeEvent: { actionName } });
    return inFront();
  });
  expect(seen).toEqual(pages);
});

it('only tells the page where the member may not turn it', () => {
  show({ enabled: false });
  expect(screen.getByRole('image', { name: 'Cartão 1 de 3' })).toBeOnTheScreen();
  expect(screen.queryByRole('adjustable')).toBeNull();
  expect(screen.queryAllByTestId('page-aside', hidden)).toEqual([]);
});

it('stands still while a screen reader is on', async () => {
  phone.clock.pause();
  phone.set({ screenReader: true });
  show({ autoPlay: true });
  await advance(0);
  await advance(3000);
  expect(inFront()).toBe('Ana');
  await act(async () => phone.set({ screenReader: false }));
  await advance(3000);
  expect(inFront()).toBe('Bia');
});

it('does not play on while the keyboard is in it', async () => {
  phone.clock.pause();
  show({ autoPlay: true });
  fireEvent(screen.getByText('Ana'), 'focus');
  await advance(3000);
  expect(inFront()).toBe('Ana');
  fireEvent(screen.getByText('Ana'), 'blur');
  await advance(3000);
  expect(inFront()).toBe('Bia');
});
