import { UserInitial } from './Avatar';

it.each([
  ['Maria Aparecida dos Santos', 'MS'],
  ['  ana ', 'AN'],
  ['É', 'É'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => {
  expect(UserInitial(name)).toBe(initials);
});
