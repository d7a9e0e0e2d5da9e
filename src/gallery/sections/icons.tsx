/*
 * Lists the app's icon sets so that glyphs and drawings can be compared by name and size. The
 * grids are read from the icon tables themselves, so an added entry appears without a change here.
 * Glyphs go through Icon, while Pictograms draws whole tables of components, and both put their
 * results in Cell. Faces, the banner and the frames have examples of their own with fitting props.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import glyphs from '@/ui/icons/glyphs.json';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { menuIcons } from '@/ui/icons/menuIcons';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

/**
 * Both sizes appear side by side in one cell, and the size doubles as the key.
 */
const SIZES = [16, 32];

/**
 * The four drawings named here get their own examples; the rest pattern gathers what remains for
 * the grid. The title still counts all of `svgIcons`, so it is four higher than the number of
 * cells.
 */
const { BannerLiberacaoGuias, FacesSvgs, FrameDocumento, FrameFace, ...pictograms } = svgIcons;
/**
 * Object.keys is typed as string[], so the cast is needed to pass the names to Icon.
 */
const glyphNames = Object.keys(glyphs) as IconName[];

/**
 * `as const` keeps the face names as literal types, which a plain array would widen to string.
 */
const faces = [
  ['smile', '#008BCA'],
  ['normal', '#008F49'],
  ['less-sad', '#ED9913'],
  ['sad', '#F65427'],
  ['more-sad', '#D11610'],
] as const;

export const Icons = () => (
  <Examples>
    <Example of={`Icon · ${glyphNames.length} glifos`} style={styles.grid}>
      {glyphNames.map((name) => (
        <Cell key={name} name={name}>
          {SIZES.map((size) => (
            <Icon key={size} name={name} size={size} color={colors.green} />
          ))}
        </Cell>
      ))}
    </Example>
    <Example of={`svgIcons · ${Object.keys(svgIcons).length} ícones`} style={styles.grid}>
      <Pictograms icons={pictograms} />
    </Example>
    <Example of="svgIcons.FacesSvgs" style={inARow}>
      {faces.map(([type, color]) => (
        <FacesSvgs key={type} faceType={type} backgroundColor={color} faceColor="#FEFEFE" />
      ))}
    </Example>
    <Example of="svgIcons.BannerLiberacaoGuias" style={styles.banner}>
      <BannerLiberacaoGuias width="100%" height="100%" />
    </Example>
    <Example of="svgIcons.FrameFace" style={styles.preview}>
      <FrameFace width={170} height={170} style={{ color: colors.green }} />
      <FrameFace width={170} height={170} style={{ color: colors.black }} />
    </Example>
    <Example of="svgIcons.FrameDocumento" style={styles.preview}>
      <FrameDocumento width={340} height={255} />
    </Example>
    <Example of="menuIcons" style={styles.grid}>
      <Pictograms icons={menuIcons} />
    </Example>
    <Example of="deviceIcons" style={styles.grid}>
      <Pictograms icons={deviceIcons} />
    </Example>
  </Examples>
);

/**
 * Takes any table of components. The green backing is chosen by name alone, so a name in GROUPS
 * gets it whichever table it comes from.
 */
function Pictograms({ icons }: { icons: object }) {
  return Object.entries(icons).map(([name, icon]) => {
    // Object.entries on a plain `object` gives untyped values, so the cast is what makes them
    // usable in JSX.
    const Pictogram = icon as ComponentType<object>;
    // The props are spread because a component typed with no props would reject them as written
    // attributes. Size is passed both as width and height and as `size`, covering components that
    // read either form.
    return (
      <Cell key={name} name={name} onGreen={GROUPS.has(name)}>
        {SIZES.map((size) => (
          <Pictogram key={size} {...{ width: size, height: size, size, fill: colors.green }} />
        ))}
      </Cell>
    );
  });
}

/** Groups of the menu, whose pictograms stand on green. */
const GROUPS = new Set([
  ...['examesProcedimentos', 'cartaoCorvia', 'minhaCorvia', 'financeiro', 'medicosUnidades'],
  ...['marqueConsultas', 'contato', 'ajuda', 'informacoes', 'produtosBeneficios'],
  'sistemasExternos',
]);

interface CellProps {
  name: string;
  /**
   * Optional: when absent or false, the style array gets a falsy entry, which React Native
   * ignores.
   */
  onGreen?: boolean;
  children: ReactNode;
}

/**
 * The label gets a zero-width space before inner capitals: 'cartaoCorvia' may break before
 * 'Corvia', while a capital that opens the name gets none. These marks are in the shown text only;
 * keys and lookups use the plain name.
 */
const Cell = ({ name, onGreen, children }: CellProps) => (
  <View style={styles.cell}>
    <View style={[styles.sizes, onGreen && styles.green]}>{children}</View>
    <Text maxFontSizeMultiplier={1.2} size={9} style={styles.name}>
      {withBreaks(name)}
    </Text>
  </View>
);

/** Long names may wrap before each of their words. */
const withBreaks = (name: string) => name.replace(/\B(?=[A-Z])/g, '\u200b');

/**
 * Cells of 25% put four in a row. The 40-high strip leaves 4 above and below the larger icon.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '25%', alignItems: 'center', gap: space.xs, paddingHorizontal: space.xxs },
  sizes: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: 6,
  },
  green: { backgroundColor: colors.green, borderRadius: 8 },
  name: { textAlign: 'center' },
  banner: { height: 78, backgroundColor: colors.lightLimeGreen3 },
  // About what a camera shows behind the frames.
  preview: { flexDirection: 'row', justifyContent: 'center', backgroundColor: '#8A7F74' },
});
