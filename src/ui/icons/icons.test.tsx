import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { deviceIcons } from './deviceIcons';
import glyphs from './glyphs.json';
import { Icon } from './Icon';
import { menuIcons } from './menuIcons';
import { svgIcons } from './svgIcons';

const glyph = (name: keyof typeof glyphs) =>
  screen.getByText(String.fromCodePoint(glyphs[name]), { includeHiddenElements: true });

test('draws a glyph whose style wins over its props', () => {
  render(<Icon name="thin-arrow-right" color="black" style={{ color: 'green', fontSize: 9 }} />);

  const { color, fontSize, fontFamily } = StyleSheet.flatten(glyph('thin-arrow-right').props.style);
  expect({ color, fontSize, fontFamily }).toEqual({
    color: 'green',
    fontSize: 9,
    fontFamily: 'kestravon-icon',
  });
});

test('shows the filled form of a glyph when asked, and nothing without a name', () => {
  render(<Icon name="star" solid />);
  expect(glyph('star-solid')).toBeTruthy();

  render(<Icon name="" />);
  expect(screen.toJSON()).toBeNull();
});

test('every icon draws shapes', () => {
  const blank = Object.entries({ ...svgIcons, ...menuIcons, ...deviceIcons }).filter(
    ([name, icon]) => {
      const Pictogram = icon as ComponentType<object>;
      render(<Pictogram {...(name === 'FacesSvgs' && { faceType: 'normal' })} />);
      return !JSON.stringify(screen.toJSON()).includes('"d":"M');
    },
  );

  expect(blank).toEqual([]);
});

test('icons keep their proportions and give way to an unknown face', () => {
  render(<svgIcons.GamificationDiamond size={40} />);
  expect(screen.toJSON()).toMatchObject({ props: { bbWidth: 40, bbHeight: 40 * (463 / 578) } });

  render(<svgIcons.FacesSvgs />);
  expect(screen.toJSON()).toBeNull();
});
