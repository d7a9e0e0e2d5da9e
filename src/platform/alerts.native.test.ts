import { Alert } from 'react-native';
import { alerts } from '@/platform/alerts.native';
import { phone } from '@/platform/phone';

afterEach(() => phone.reset());

test('a question that comes while another app lies over this one waits, and holds up no later one', async () => {
  let isSeen = false;
  // As Android does it: what comes too early is neither shown nor answered.
  const show = jest.spyOn(Alert, 'alert');
  show.mockImplementation((_title, _message, buttons) => isSeen && buttons?.[0]?.onPress?.());
  phone.emit('appEvents.onState', 'background');
  const first = alerts.show({ title: 'Solicitação de agenda enviada!' });
  const second = alerts.show({ title: 'Cancelar agendamento?' });
  await new Promise((resolve) => setTimeout(resolve));
  isSeen = true;
  phone.emit('appEvents.onState', 'active');
  expect(await Promise.all([first, second])).toEqual([0, 0]);
});
