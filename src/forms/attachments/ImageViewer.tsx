import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { colors } from '@/ui/theme';
import { ZoomableImage } from './ZoomableImage';

export interface ImageViewerProps {
  imageUrls: { url: string }[];
  /** A swipe down. */
  onCancel: () => void;
}

/** One picture after another, each as large as the viewer. */
export function ImageViewer({ imageUrls, onCancel }: ImageViewerProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [isZoomed, setZoomed] = useState(false);

  return (
    <ScrollView
      horizontal
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
      pagingEnabled
      scrollEnabled={imageUrls.length > 1 && !isZoomed}
      showsHorizontalScrollIndicator={false}
      style={styles.viewer}
    >
      {imageUrls.map(({ url }) => (
        <View key={url} style={size}>
          <ZoomableImage onPull={onCancel} onZoom={setZoomed} uri={url} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: colors.black },
});
