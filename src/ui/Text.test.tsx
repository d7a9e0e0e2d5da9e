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

it('leaves out what pads a text to the width of its column', () => {
  render(
    <Text>
      {'Vitória        '} - {'ES   '}, de {'Ana      e Rui    .'}
    </Text>,
  );
  expect(screen.getByText('Vitória - ES, de Ana e Rui.', { normalizer: String })).toBeTruthy();
});
