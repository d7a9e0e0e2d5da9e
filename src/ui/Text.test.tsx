import { render, screen } from '@testing-library/react-native';
import { Text, type TextProps } from './Text';
import { colors, fonts } from './theme';

test.each<[TextProps, number, string, string]>([
  [{}, 15, fonts.corviaSans, colors.darkGray],
  [{ look: 'caption', size: null }, 13, fonts.corviaSans, colors.grayLight],
  [{ look: 'title', color: colors.white }, 18, fonts.corviaSansSemiBold, colors.white],
  [{ look: 'title', size: 20, weight: 'normal' }, 20, fonts.corviaSans, colors.darkGray],
  [{ color: colors.white, style: { color: colors.red } }, 15, fonts.corviaSans, colors.red],
])('what a text is given wins over its look: %j', async (props, fontSize, fontFamily, color) => {
  await render(<Text {...props}>Olá</Text>);
  const lineHeight = fontSize * 1.4;
  expect(screen.getByText('Olá')).toHaveStyle({ fontSize, lineHeight, fontFamily, color });
});
