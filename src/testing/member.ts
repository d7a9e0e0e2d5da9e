import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone';
import { RefreshControl } from '@/platform/refreshControl';
import { dialogGone } from '@/ui/kit/dialogs';
import type { Name } from './named';

const CONTROL = /^(button|link|tab|checkbox|radio|switch|menuitem)$/;

/**
 * Waits until it is there, and uses it. The app goes on between the two, so what was drawn anew
 * meanwhile is found once more, and only that: a search takes longer than the rest. What it starts
 * may wait for the member again: its end is not awaited.
 */
async function use(find: () => ReactTestInstance, action: (target: ReactTestInstance) => void) {
  const found = await waitFor(find);
  await act(async () => void action(isDrawn(found) ? found : find()));
}

/** What no longer is says nothing of itself. */
function isDrawn(target: ReactTestInstance) {
  try {
    return Boolean(target.props);
  } catch {
    return false;
  }
}

/** Presses what a member would: the control of that name, or the text. Waits until it is there. */
export const press = (name: Name) =>
  use(
    () =>
      screen.queryAllByRole(CONTROL, { name }).at(-1) ??
      screen.queryAllByLabelText(name).at(-1) ??
      (screen.getAllByText(name).at(-1) as ReactTestInstance),
    pressOn,
  );

/** The system's own switch knows no press: it tells what it was switched to. */
function pressOn(target: ReactTestInstance) {
  const { disabled, value } = target.props;
  if (String(target.type) !== 'RCTSwitch') fireEvent.press(target);
  else if (!disabled) fireEvent(target, 'valueChange', !value);
}

/**
 * Opens what is chosen from, takes the option and waits until the list or sheet has gone. Without
 * an option it takes what the wheels stand at.
 */
export async function choose(field: Name, option?: Name) {
  await press(field);
  if (option) await press(option);
  // A list needs no more; a wheel has to turn there first, and is taken by a press of its own.
  const isWheel = !option || screen.queryByText('Selecionar');
  if (isWheel && option) await screen.findByRole('adjustable', { value: { text: option } });
  if (isWheel) await press('Selecionar');

  await untilDialogGone();
}

/** Waits until the dialog or sheet that was just answered has gone, and its owner knows. */
export async function untilDialogGone() {
  const gone = jest.fn();
  void dialogGone().then(gone);
  await waitFor(() => expect(gone).toHaveBeenCalled());
}

/** Writes into the field of that label or placeholder. */
export const type = (field: Name, text: string) =>
  use(
    () => screen.queryByLabelText(field) ?? screen.getByPlaceholderText(field),
    (input) => fireEvent.changeText(input, text),
  );

/** Presses beside the dialog or sheet on top. */
export const pressBeside = () =>
  act(async () => {
    const backdrops = screen.getAllByTestId('backdrop', { includeHiddenElements: true });
    fireEvent.press(backdrops.at(-1) as ReactTestInstance);
  });

/** Pulls the screen or list on top down, to have it loaded anew. */
export const pull = () =>
  act(async () => {
    fireEvent(screen.UNSAFE_getAllByType(RefreshControl).at(-1) as ReactTestInstance, 'refresh');
  });

/** Presses the phone's back key, having read what is there: closes the dialog on top, or goes back. */
export const back = () =>
  act(async () => {
    phone.clock.set(clock.now() + 1000);
    phone.emit('appEvents.onBack');
  });

/** The phone sleeps for so long, and the member comes back to the app. */
export const away = (ms: number) =>
  act(async () => {
    phone.emit('appEvents.onState', 'background');
    phone.clock.set(clock.now() + ms);
    phone.emit('appEvents.onState', 'active');
  });

/** Lets time pass for the app at once, timers included. */
export const advance = (ms: number) => act(async () => phone.clock.advance(ms));

/** Time passes by `advance` alone from here on. What still ends by itself, such as a shield, has ended. */
export async function stopTime() {
  phone.clock.pause();
  await advance(1000);
}
