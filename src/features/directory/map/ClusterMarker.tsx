import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** Stands for places that crowd on the map, and tells how many they are. */
export function ClusterMarker({ label, selected }: { label: number; selected?: boolean }) {
  return (
    <View style={[styles.disc, selected && styles.selected]}>
      <Text
        allowFontScaling={false}
        color={selected ? colors.darkGreen2 : colors.white}
        size={14}
        weight="bold"
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.green,
  },
  selected: { backgroundColor: colors.limeGreen },
});
