import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/forms/TextInput';
import { RatingSlider } from '@/ui/kit/RatingSlider';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

interface AvaliacaoDeNpsContentProps {
  sliderValue: number | undefined;
  handleSliderChange: (score: number) => void;
  description: string;
  setDescription: (reason: string) => void;
}

const ASK_REASON = 'Nos conte o motivo da sua nota.';

export const AvaliacaoDeNpsContent = ({
  sliderValue,
  handleSliderChange,
  description,
  setDescription,
}: AvaliacaoDeNpsContentProps) => (
  <>
    <Text look="note" style={styles.centred}>
      É muito importante para nós saber como foi a sua experiência com o aplicativo Corvia.
    </Text>
    <Text style={styles.centred} weight="bold">
      Qual é seu nível de satisfação com o aplicativo?
    </Text>
    <View style={styles.scores}>
      <RatingSlider onChange={handleSliderChange} value={sliderValue} />
    </View>
    <Text style={styles.centred} weight="bold">
      {ASK_REASON}
    </Text>
    <TextInput
      accessibilityLabel={ASK_REASON}
      numberOfLines={3}
      onChange={setDescription}
      placeholder="Você pode enviar uma sugestão de melhoria."
      type="textarea"
      value={description}
    />
  </>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  // Eleven scores need more than a narrow phone has between the margins.
  scores: { marginBottom: space.m, marginHorizontal: -space.s },
});
