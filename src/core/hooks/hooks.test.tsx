import { useState } from 'react';
import { Text } from 'react-native';
import { onTimePassed } from '@/core/age';
import { useLoad, usePagedList, usePress, useSecondsLeft } from '@/core/hooks';
import {
  apiClient,
  DEFAULT_MESSAGE,
  failure,
  intoStore,
  keepAsker,
  type Outcome,
  type PaginatedList,
  presentAsker,
  service,
  success,
} from '@/core/http';
import { openFromAnywhere, useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { beneficiario, setBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { everything, topic } from '@/core/topic';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  away,
  backend,
  currentRoute,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';

/** Calls that end when the test says so: `await calls.answer('one', success('first'))`. */
function heldCalls<T>() {
  const open: { question: string; isQuiet: boolean; end: (outcome: Outcome<T>) => void }[] = [];
  return {
    ask: (question: string) =>
      new Promise<Outcome<T>>((end) =>
        open.push({ question, isQuiet: presentAsker().isQuiet, end }),
      ),
    open: () => open.map(({ question }) => question),
    quiet: () => open.flatMap(({ question, isQuiet }) => (isQuiet ? question : [])),
    async answer(question: string, outcome: Outcome<T>) {
      const place = open.findIndex((each) => each.question === question);
      expect(place).not.toBe(-1);
      await act(async () => open.splice(place, 1)[0]?.end(outcome));
    },
  };
}

const shows = (text: string) => expect(screen.getByText(text)).toBeVisible();
const toasts = () => getState().toast.map(({ message }) => message);

const cover = () => act(async () => void openFromAnywhere('Perfil', undefined));
const uncover = () => act(async () => void openFromAnywhere('Screen' as 'Perfil', undefined));
const covered = { as: 'marina', routes: ['Perfil' as const, 'Suporte' as const] };

const bills = topic();

function Bills({ ask }: { ask: (question: string) => Promise<Outcome<string>> }) {
  const [card, setCard] = useState('one');
  const { data, error, isLoading, isOutdated, reload, update } = useLoad(ask, [card], {
    of: bills,
    showsFailure: true,
  });
  const [pay] = usePress(() => bills.during(ask('pay')));
  return (
    <>
      <Text>
        {[data, error?.message, isLoading && 'wait', isOutdated && 'old']
          .filter(Boolean)
          .join(', ')}
      </Text>
      <Text onPress={() => setCard('two')}>next</Text>
      <Text onPress={reload}>reload</Text>
      <Text onPress={() => pay()}>pay</Text>
      <Text onPress={() => update(() => 'paid')}>mark</Text>
    </>
  );
}

describe('useLoad', () => {
  async function showBills() {
    const calls = heldCalls<string>();
    await renderApp(<Bills ask={calls.ask} />, covered);
    return calls;
  }

  it('shows only what belongs to the present key, however late the former answer comes', async () => {
    const calls = await showBills();
    await press('next');
    await calls.answer('two', success('second'));
    await calls.answer('one', success('first'));
    shows('second');
  });

  it('asks the question of the moment once a change has ended, and waits for it', async () => {
    const calls = await showBills();
    await calls.answer('one', success('first'));
    await press('pay');
    await press('next');
    shows('wait');
    expect(calls.open()).toEqual(['pay']);
    await calls.answer('pay', failure());
    await calls.answer('two', success('paid'));
    shows('paid');
    expect(calls.open()).toEqual([]);
  });

  describe('for some seconds after a change, when services may answer from old copies', () => {
    const change = () => act(async () => bills.changedHere());

    it('asks again twice, also after a failure, and nobody sees that', async () => {
      const calls = await showBills();
      await calls.answer('one', success('due'));
      await change();
      await calls.answer('one', success('due'));
      await advance(3000);
      expect(calls.quiet()).toEqual(['one']);
      await calls.answer('one', failure('Fora do ar'));
      shows('due');
      await advance(7000);
      await calls.answer('one', failure('Fora do ar'));
      shows('due');
      await advance(60_000);
      expect(calls.open()).toEqual([]);
      for (const online of [false, true]) await act(async () => phone.set({ online }));
      await calls.answer('one', success('paid'));
      shows('paid');
    });

    it('lets an answer come that is on its way, and then asks again', async () => {
      const calls = await showBills();
      await change();
      await advance(3000);
      expect(calls.open()).toEqual(['one', 'one']);
      await calls.answer('one', success('dropped'));
      await calls.answer('one', success('due'));
      shows('due');
      await calls.answer('one', success('paid'));
      shows('paid');
    });

    it('shows nothing again that the screen has replaced, until the last answer says so', async () => {
      const calls = await showBills();
      await calls.answer('one', success('due'));
      await change();
      await press('mark');
      await calls.answer('one', success('due'));
      await advance(3000);
      await calls.answer('one', success('due'));
      shows('paid');
      await advance(7000);
      await calls.answer('one', success('due'));
      shows('due');
    });

    it('hears of the second of two changes, too', async () => {
      const calls = await showBills();
      await calls.answer('one', success('both due'));
      const began = clock.now();
      await change();
      for (let seconds = 0; seconds < 20; seconds++) {
        if (seconds === 5) await change();
        const known = clock.now() - began - 8000;
        const told = known < 0 ? 'both due' : known < 5000 ? 'one due' : 'paid';
        if (calls.open().length) await calls.answer('one', success(told));
        await advance(1000);
      }
      shows('paid');
    });
  });

  it('keeps what is shown while it loads anew and when that fails, and is old if nobody was told', async () => {
    const calls = await showBills();
    await calls.answer('one', success('first'));
    await press('reload');
    shows('first, wait');
    await calls.answer('one', { ...failure('Fora do ar'), shown: true });
    shows('first, Fora do ar');
    await press('reload');
    await calls.answer('one', failure('Fora do ar'));
    shows('first, Fora do ar, old');
  });

  it('asks again by itself once the line is back, but not of a back end in trouble', async () => {
    const calls = await showBills();
    await calls.answer('one', failure('Fora do ar'));
    expect(calls.open()).toEqual([]);
    await act(async () => phone.set({ online: false }));
    await act(async () => phone.set({ online: true }));
    await calls.answer('one', success('first'));
    shows('first');
  });

  it('asks once more whenever the member comes back to a page that shows a failure', async () => {
    const calls = await showBills();
    const failing = () => calls.answer('one', failure('Fora do ar'));
    await failing();
    await cover();
    await away(60_000);
    expect(calls.open()).toEqual([]);
    for (const comeBack of [uncover, () => away(60_000)]) {
      await comeBack();
      expect(calls.quiet()).toEqual(['one']);
      await failing();
      await advance(0.5 * HOUR);
      expect(calls.open()).toEqual([]);
    }
  });

  it.each([
    ['a change', bills],
    ['one that nobody heard back from', everything],
  ])(
    'hears of %s behind another screen, and asks again on the way back if that failed',
    async (_, news) => {
      const calls = await showBills();
      await calls.answer('one', success('first'));
      await cover();
      await act(async () => news.changed());
      await calls.answer('one', failure('Fora do ar'));
      expect(
        screen.getByText('first, Fora do ar, old', { includeHiddenElements: true }),
      ).toBeTruthy();
      await uncover();
      shows('first, wait, old');
      await calls.answer('one', success('new'));
      shows('new');
    },
  );

  it('asks anew after an hour away or another day, once it is in view', async () => {
    phone.clock.set('2026-03-12T10:00:00');
    const calls = await showBills();
    await calls.answer('one', success('first'));
    await away(0.9 * HOUR);
    expect(calls.open()).toEqual([]);
    await away(0.2 * HOUR);
    expect(calls.quiet()).toEqual(['one']);
    await calls.answer('one', success('second'));

    phone.clock.set('2026-03-12T23:50:00');
    await press('reload');
    await calls.answer('one', failure('Fora do ar'));
    await cover();
    await away(0.5 * HOUR);
    expect(calls.open()).toEqual([]);
    await uncover();
    shows('second, wait, old');
  });

  it('tells of a failure, but not when nobody has pressed for it', async () => {
    backend.answer({ method: 'GET', path: 'bills', status: 500, times: 3 });
    await renderApp(<Bills ask={service('bills', (url) => apiClient.get<string>(url))} />, covered);
    await isAt('Suporte');
    await uncover();
    await act(async () => bills.changed());
    await waitFor(() => shows(DEFAULT_MESSAGE));
    expect([currentRoute().name, toasts()]).toEqual(['Screen', []]);
  });

  it('takes nobody away from another screen for what is asked anew behind it', async () => {
    const path = 'bills';
    const getBill = service(path, (url, _: string) => apiClient.get<string>(url, { isText: true }));
    backend.answer({ method: 'GET', path, body: 'first' });
    backend.answer({ method: 'GET', path, status: 500 });
    await renderApp(<Bills ask={getBill} />, covered);
    await screen.findByText('first');
    await cover();
    const { usuario } = getState().beneficiario;
    await act(async () => dispatch(beneficiario({ usuario: usuario && { ...usuario, id: 777 } })));
    await screen.findByText(DEFAULT_MESSAGE, { includeHiddenElements: true });
    expect([currentRoute().name, toasts()]).toEqual(['Perfil', []]);
  });

  it('tells nobody of the failure of a former question, however many calls it takes', async () => {
    const path = (card: string) => `bills/${card}`;
    const getBill = service('bills', (_, card: string) =>
      apiClient.get<string>(path(card), { isText: true }),
    );
    const getBills = async (card: string) => {
      const ask = keepAsker();
      await getBill('first');
      return ask(() => getBill(card));
    };
    backend.answer({ method: 'GET', path: path('first'), body: 'yes', times: 2 });
    backend.answer({ method: 'GET', path: path('one'), status: 500, delay: 300 });
    backend.answer({ method: 'GET', path: path('two'), body: 'second' });
    await renderApp(<Bills ask={getBills} />, covered);
    await waitFor(() => expect(backend.log.at(-1)?.path).toContain('one'));
    await press('next');
    await screen.findByText('second');
    await act(() => new Promise((end) => setTimeout(end, 400)));
    expect([currentRoute().name, toasts()]).toEqual(['Screen', []]);
  });

  it('forgets its answer when another person is acted for', async () => {
    const calls = await showBills();
    await calls.answer('one', success('first'));
    const { usuario } = getState().beneficiario;
    await act(async () => dispatch(beneficiario({ usuario: usuario && { ...usuario, id: 777 } })));
    shows('wait');
    expect(calls.open()).toEqual(['one']);
  });
});

function Count({ ask, on }: { ask: (question: string) => Promise<Outcome<string>>; on: string }) {
  useLoad(ask, [on], { of: bills });
  return null;
}

describe('what a load writes to the store', () => {
  async function count() {
    const calls = heldCalls<string>();
    const ask = intoStore(calls.ask, (unpaid) => setBadge({ unpaid }));
    await renderApp(
      <>
        <Count ask={ask} on="home" />
        <Count ask={ask} on="list" />
      </>,
      covered,
    );
    return calls;
  }
  const unpaid = () => getState().badge.unpaid;

  it('is not from before a change', async () => {
    const calls = await count();
    await act(async () => bills.changed());
    await calls.answer('home', success('before'));
    expect(unpaid()).toBeUndefined();
    await calls.answer('home', success('after'));
    expect(unpaid()).toBe('after');
  });

  it('is the answer to the latest question, whichever screen asked it', async () => {
    const calls = await count();
    await calls.answer('list', success('later'));
    await calls.answer('home', success('earlier'));
    expect(unpaid()).toBe('later');
  });
});

interface Bill {
  id: number;
}

function Chosen({ ask, bill }: { ask: () => Promise<Outcome<Bill>>; bill: Bill }) {
  const { data, isOutdated } = useLoad(ask, [], { of: bills, given: bill });
  return <Text>{`bill ${data?.id}${isOutdated ? ', old' : ''}`}</Text>;
}

/** Opens a row as its details do; grouped, as some lists have them. */
function BillList({ calls }: { calls: ReturnType<typeof heldCalls<Bill[]>> }) {
  const list = useLoad(calls.ask, ['list'], { of: bills });
  const [opened, open] = useState<Bill>();
  const askOne = async () => {
    const answer = await calls.ask('one');
    return answer.ok ? success(answer.data[0] as Bill) : answer;
  };
  return (
    <>
      <Text onPress={list.reload}>reload</Text>
      <Text onPress={() => open(list.data?.[0])}>open</Text>
      {opened && <Chosen ask={askOne} bill={opened} />}
    </>
  );
}

describe('what is given', () => {
  async function showList() {
    phone.clock.set('2026-03-12T10:00:00');
    const calls = heldCalls<Bill[]>();
    await renderApp(<BillList calls={calls} />, covered);
    await calls.answer('list', success([{ id: 1 }]));
    return calls;
  }

  it.each([
    ['is taken as it is', async () => {}, 'bill 1', []],
    [
      'is asked for when its list could not be renewed',
      async (calls: ReturnType<typeof heldCalls<Bill[]>>) => {
        await act(async () => bills.changed());
        await calls.answer('list', failure());
      },
      'bill 1, old',
      ['one'],
    ],
    [
      'is asked for when its list is old',
      async () => phone.clock.set(clock.now() + 2 * HOUR),
      'bill 1, old',
      ['one'],
    ],
  ])('%s', async (_, meanwhile, text, asked) => {
    const calls = await showList();
    await meanwhile(calls);
    await press('open');
    shows(text);
    expect(calls.quiet()).toEqual(asked);
  });

  it('is looked at again just after a change, which its list may not have heard of', async () => {
    const calls = await showList();
    await act(async () => bills.changedHere());
    await calls.answer('list', success([{ id: 1 }]));
    await press('open');
    await advance(3000);
    await calls.answer('one', success([{ id: 2 }]));
    shows('bill 2');
  });

  it('is as old as its list, however late it was opened', async () => {
    const calls = await showList();
    phone.clock.set(clock.now() + 0.9 * HOUR);
    await press('open');
    expect(calls.quiet()).toEqual([]);
    await away(0.2 * HOUR);
    expect(calls.quiet()).toEqual(['list', 'one']);
  });
});

type Page = number[] | { list: number[]; totalPages: number };
const full = (row: number) => success(Array<number>(30).fill(row));

interface RowsProps {
  ask: (question: string) => Promise<Outcome<Page>>;
  seen?: PaginatedList<number>;
  save?: (page: PaginatedList<number>) => void;
}

function Rows({ ask, ...kept }: RowsProps) {
  const [filter, setFilter] = useState('a');
  const list = usePagedList((of: string, page: number) => ask(`${of}${page}`), [filter], {
    keep: (row) => row > 0,
    of: bills,
    ...kept,
  });
  const state = list.moreError ? 'failed' : list.hasMore ? 'more' : 'end';
  return (
    <>
      <Text>{`${list.data?.length} ${state}`}</Text>
      {!list.update && <Text>can’t be changed</Text>}
      <Text onPress={list.loadMore}>more</Text>
      <Text onPress={list.reload}>pull</Text>
      <Text onPress={() => setFilter(filter === 'a' ? 'b' : 'a')}>filter</Text>
    </>
  );
}

describe('usePagedList', () => {
  async function showRows(first: Outcome<Page> = full(1)) {
    const calls = heldCalls<Page>();
    await renderApp(<Rows ask={calls.ask} />, covered);
    await calls.answer('a0', first);
    return calls;
  }

  it('asks for a page until it came, and goes past one that has nothing to show', async () => {
    const calls = await showRows();
    await press('more');
    await press('more');
    await calls.answer('a1', failure());
    shows('30 failed');
    await press('more');
    await calls.answer('a1', full(0));
    await calls.answer('a2', success([1, 0]));
    shows('31 end');
    await press('more');
    expect(calls.open()).toEqual([]);
  });

  it('keeps a page that comes while the first one is asked for again', async () => {
    const calls = await showRows();
    await act(async () => bills.changed());
    await press('more');
    await calls.answer('a1', success([1]));
    shows('31 end');
    await calls.answer('a0', full(1));
    await calls.answer('a1', success([1, 1]));
    shows('32 end');
  });

  it('begins again with one page at a pull', async () => {
    const calls = await showRows();
    await press('more');
    await calls.answer('a1', full(1));
    await press('pull');
    await calls.answer('a0', full(1));
    shows('30 more');
  });

  it('ends at an empty page, however many were promised', async () => {
    const calls = await showRows(success({ list: [1], totalPages: 9 }));
    await press('more');
    await calls.answer('a1', success({ list: [], totalPages: 9 }));
    shows('1 end');
  });

  it.each([
    ['filter', 'b0'],
    ['pull', 'a0'],
  ])('adds no page of the list before a %s', async (action, first) => {
    const calls = await showRows();
    await press('more');
    await press(action);
    await calls.answer(first, success([1]));
    await calls.answer('a1', full(1));
    shows('1 end');
  });

  it('begins with one page at a filter that had more before', async () => {
    const calls = await showRows();
    await press('more');
    await calls.answer('a1', full(1));
    await press('filter');
    await press('filter');
    await calls.answer('a0', full(1));
    shows('30 more');
  });

  it('shows what was seen, as a part of what there is, until it is there', async () => {
    const calls = heldCalls<Page>();
    const save = jest.fn();
    const seen = { list: [1], totalPages: 2 };
    await renderApp(<Rows ask={calls.ask} save={save} seen={seen} />, covered);
    shows('1 more');
    expect(calls.quiet()).toEqual(['a0']);
    await calls.answer('a0', failure());
    shows('1 failed');
    shows('can’t be changed');
    await press('more');
    await calls.answer('a0', success({ list: [1, 2], totalPages: 2 }));
    shows('2 more');
    expect(screen.queryByText('can’t be changed')).toBeNull();
    await press('more');
    await calls.answer('a1', success({ list: [3], totalPages: 2 }));
    shows('3 end');
    expect(save.mock.calls).toEqual([[{ list: [1, 2], totalPages: 2 }]]);
  });

  it('is as long as it was after a change, also after a failed pull', async () => {
    const calls = await showRows();
    await press('more');
    await calls.answer('a1', full(1));
    await press('pull');
    await calls.answer('a0', failure());
    await act(async () => bills.changed());
    expect(calls.quiet()).toEqual(['a0', 'a1']);
    await calls.answer('a1', full(1));
    await calls.answer('a0', full(1));
    shows('60 more');
  });
});

const follow = { taken: jest.fn(), done: jest.fn(), undo: jest.fn(), failed: jest.fn() };
const followed = () =>
  Object.entries(follow).flatMap(([name, { mock }]) => (mock.calls.length ? name : []));
beforeEach(() => void jest.clearAllMocks());

function Save({ call }: { call: () => Promise<Outcome> }) {
  const navigation = useNavigation();
  const [save, isBusy] = usePress(call, follow);
  return (
    <>
      <Text onPress={() => save()}>{isBusy ? 'saving' : 'save'}</Text>
      <Text onPress={() => navigation.goBack()}>back</Text>
    </>
  );
}

describe('usePress', () => {
  const NO = failure('Não salvou');
  const stay = () => press('saving');
  const leave = () => press('back');

  it.each([
    ['a yes', stay, success(''), ['taken', 'done'], []],
    ['a no', stay, NO, ['undo', 'failed'], ['Não salvou']],
    ['a yes behind another screen', cover, success(''), ['taken'], []],
    ['a yes for a screen that has gone', leave, success(''), ['taken'], []],
    ['a no for a screen that has gone', leave, NO, ['undo'], ['Não salvou']],
    ['an answer for a former person', stay, { ...NO, dropped: true as const }, [], []],
  ])('sends once and follows %s', async (_, meanwhile, outcome, handlers, told) => {
    const calls = heldCalls<unknown>();
    await renderApp(<Save call={() => calls.ask('save')} />, covered);
    await press('save');
    await meanwhile();
    await calls.answer('save', outcome);
    expect([calls.open(), followed(), toasts()]).toEqual([[], handlers, told]);
    expect(screen.queryByText('saving', { includeHiddenElements: true })).toBeNull();
  });

  it('takes back all that was told of the last try, at the next one', async () => {
    const calls = heldCalls<unknown>();
    const call = async () => {
      const outcome = await calls.ask('save');
      if (!outcome.ok) say('error', 'Fora do ar');
      return outcome;
    };
    await renderApp(<Save call={call} />, covered);
    await press('save');
    await calls.answer('save', NO);
    expect(toasts()).toEqual(['Fora do ar', 'Não salvou']);
    await press('save');
    expect(toasts()).toEqual([]);
  });

  it.each([
    ['Suporte', stay, 0],
    ['Perfil', cover, 1],
  ])('leaves the member at %s after a failed call', async (route, meanwhile, toastCount) => {
    backend.answer({ method: 'POST', path: 'save', status: 500, delay: 300 });
    await renderApp(
      <Save call={service('save', (url) => apiClient.post(url, { ifLost: 'again' }))} />,
      covered,
    );
    await press('save');
    await meanwhile();
    await waitFor(() => expect(follow.undo).toHaveBeenCalled());
    expect([currentRoute().name, toasts().length]).toEqual([route, toastCount]);
  });
});

it('says once that time has passed, also to a phone that wakes up on another day', async () => {
  phone.clock.set('2026-03-12T22:00:00');
  const told = jest.fn();
  const stop = onTimePassed(told);
  for (const time of ['2026-03-12T23:00:00', '2026-03-13T07:00:00']) {
    phone.clock.set(time);
    await act(async () => phone.emit('appEvents.onState', 'active'));
  }
  expect(told).toHaveBeenCalledTimes(2);
  stop();
});

function Wait() {
  const [end, setEnd] = useState(() => clock.now() + 2500);
  const seconds = useSecondsLeft(end);
  return <Text onPress={() => setEnd(clock.now() + 9500)}>{`${seconds} s`}</Text>;
}

it('counts the seconds left, also after a new start', async () => {
  await renderApp(<Wait />);
  await advance(1000);
  await screen.findByText('1 s');
  await advance(60_000);
  await press('0 s');
  expect(screen.getByText('9 s')).toBeVisible();
});
