import { ScrollView, View } from 'react-native';
import { type Routes, useParams } from '@/core/navigation';
import { Header } from '@/ui/kit/Header';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page } from '@/ui/styleGuide';
import { DadosUnidade } from './DadosUnidade';

/** One unit. */
export function UnidadeView() {
  const { unidade, tipo } = useParams<Routes, 'UnidadeView'>();
  const contentStyle = useContentStyle(true);

  return (
    <View style={Page}>
      <Header
        label={tipo === 'ATENDIMENTO' ? 'UNIDADES DE ATENDIMENTO' : 'UNIDADES DE LABORATÓRIO'}
        type="arrow"
      />
      <ScrollView contentContainerStyle={contentStyle}>
        {unidade && <DadosUnidade unidade={unidade} />}
      </ScrollView>
    </View>
  );
}
