import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import glyphs from '@/ui/icons/glyphs.json';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { menuIcons } from '@/ui/icons/menuIcons';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

const SIZES = [24, 48];

const { BannerLiberacaoGuias, FacesSvgs, FrameDocumento, FrameFace, ...pictograms } = svgIcons;

const faces = [
  ['smile', '#008BCA'],
  ['normal', '#008F49'],
  ['less-sad', '#ED9913'],
  ['sad', '#F65427'],
  ['more-sad', '#D11610'],
] as const;

export const Icons: Section = {
  title: 'Ícones',
  Content: () => (
    <ScrollView contentContainerStyle={styles.list}>
      {(Object.keys(glyphs) as IconName[]).map((name) => (
        <Cell key={name} name={name}>
          {SIZES.map((size) => (
            <Icon key={size} name={name} size={size} color={colors.green} />
          ))}
        </Cell>
      ))}
      {Object.entries({ ...pictograms, ...menuIcons }).map(([name, icon]) => {
        const Pictogram = icon as ComponentType<object>;
        return (
          <Cell key={name} name={name}>
            {SIZES.map((size) => (
              <Pictogram key={size} {...{ width: size, height: size, size, fill: colors.green }} />
            ))}
          </Cell>
        );
      })}
      <Cell name="FacesSvgs" wide>
        {faces.map(([type, color]) => (
          <FacesSvgs key={type} faceType={type} backgroundColor={color} faceColor="#FEFEFE" />
        ))}
      </Cell>
      <Cell name="BannerLiberacaoGuias" wide>
        <View style={styles.banner}>
          <BannerLiberacaoGuias width="100%" height="100%" />
        </View>
      </Cell>
      <Cell name="FrameFace" wide>
        <View style={styles.preview}>
          <FrameFace width={170} height={170} style={{ color: colors.green }} />
          <FrameFace width={170} height={170} style={{ color: colors.black }} />
        </View>
      </Cell>
      <Cell name="FrameDocumento" wide>
        <View style={styles.preview}>
          <FrameDocumento width={340} height={255} />
        </View>
      </Cell>
    </ScrollView>
  ),
};

function Cell({ name, wide, children }: { name: string; wide?: boolean; children: ReactNode }) {
  return (
    <View style={[styles.cell, wide && styles.wide]}>
      <View style={styles.sizes}>{children}</View>
      <Text size={10} style={styles.name}>
        {withBreaks(name)}
      </Text>
    </View>
  );
}

/** Long names may wrap before each of their words. */
const withBreaks = (name: string) => name.replace(/\B(?=[A-Z])/g, '\u200b');

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  cell: {
    width: '25%',
    minHeight: 96,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderWidth: 0.5,
    borderColor: colors.lightGray,
  },
  wide: { width: '100%' },
  sizes: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { textAlign: 'center' },
  banner: { flex: 1, height: 78, backgroundColor: colors.lightLimeGreen3 },
  // About what a camera shows behind the frames.
  preview: { flexDirection: 'row', backgroundColor: '#8A7F74' },
});
