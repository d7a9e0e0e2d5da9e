import { render } from '@testing-library/react-native';
import { Animation } from '@/platform/media';
import { phone } from '@/platform/phone';

beforeEach(() => phone.clock.pause());
afterEach(() => phone.reset());

test('an animation ends after its own length, unless it loops or rests', () => {
  const source = { fr: 25, ip: 0, op: 50 };
  const ended: string[] = [];
  const animations = (playing: boolean) => (
    <>
      <Animation source={source} playing={playing} speed={2} onEnd={() => ended.push('once')} />
      <Animation source={source} playing={playing} loop onEnd={() => ended.push('loop')} />
    </>
  );
  const { rerender } = render(animations(false));
  phone.clock.advance(5000);
  rerender(animations(true));
  phone.clock.advance(999);
  expect(ended).toEqual([]);
  phone.clock.advance(1);
  phone.clock.advance(5000);
  expect(ended).toEqual(['once']);
});
