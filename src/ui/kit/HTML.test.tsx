import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { HTML } from './HTML';

it('opens a link outside the app, or hands it to its owner', async () => {
  const onLinkPress = jest.fn();
  const source = { html: 'Ligue para <a href="tel:0800">0800</a>' };
  const { rerender } = render(<HTML source={source} />);
  fireEvent.press(screen.getByRole('link'));
  await waitFor(() =>
    expect(phone.calls('links.open')).toMatchObject([{ args: ['tel:0800', 'text'] }]),
  );

  rerender(<HTML onLinkPress={onLinkPress} source={source} />);
  fireEvent.press(screen.getByRole('link'));
  expect(onLinkPress).toHaveBeenCalledWith('tel:0800');
});
