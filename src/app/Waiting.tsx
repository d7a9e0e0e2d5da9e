import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton, HEADER_HEIGHT_MAX, headerRow } from '@/ui/kit/headerBand';
import { colors, flex, space } from '@/ui/theme';

/** Stands in for a page whose code is on its way. On a poor line the member can turn back. */
export function Waiting() {
  const navigation = useNavigation();
  const { topOffset, rowHeight } = headerRow(useSafeAreaInsets().top);

  return (
    <View style={styles.page}>
      <View style={[styles.band, { paddingTop: topOffset }]}>
        <View style={{ height: rowHeight }}>
          {navigation.canGoBack() && <BackButton onPress={() => navigation.goBack()} />}
        </View>
      </View>
      <ActivityIndicator accessibilityLabel="Carregando" color={colors.green} style={flex} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  band: {
    alignItems: 'flex-start',
    backgroundColor: colors.darkWhite,
    height: HEADER_HEIGHT_MAX,
    paddingHorizontal: space.s,
  },
});
