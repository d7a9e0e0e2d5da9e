import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import glyphs from '@/ui/icons/glyphs.json';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

const SIZES = [24, 48];

/** What the icons that take their colours from the caller are shown with. */
const looks: Record<string, object> = {
  FacesSvgs: { faceType: 'smile', backgroundColor: colors.aquaBlue, faceColor: '#FEFEFE' },
  FrameFace: { style: { color: colors.green } },
};

export const Icons: Section = {
  title: 'Ícones',
  Content: () => (
    <ScrollView contentContainerStyle={styles.list}>
      {(Object.keys(glyphs) as IconName[]).map((name) => (
        <View key={name} style={styles.cell}>
          <View style={styles.sizes}>
            {SIZES.map((size) => (
              <Icon key={size} name={name} size={size} color={colors.green} />
            ))}
          </View>
          <Text size={10}>{name}</Text>
        </View>
      ))}
      {Object.entries(svgIcons).map(([name, icon]) => {
        const Drawing = icon as ComponentType<object>;
        return (
          <View key={name} style={styles.cell}>
            <View style={styles.sizes}>
              {SIZES.map((size) => (
                <Drawing key={size} {...{ width: size, height: size, size }} {...looks[name]} />
              ))}
            </View>
            <Text size={10}>{name}</Text>
          </View>
        );
      })}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  cell: {
    width: 124,
    height: 96,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderWidth: 0.5,
    borderColor: colors.lightGray,
  },
  sizes: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
