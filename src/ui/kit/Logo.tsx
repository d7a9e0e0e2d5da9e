import { Image, type ImageProps } from 'react-native';
import { useSingular } from '@/core/slices';
import { images } from '../images';
import { useStoredPicture } from './useStoredPicture';

/** The logo of the member's local cooperative, or the common one until there is another. */
export function Logo(props: Omit<ImageProps, 'source'>) {
  const singular = useSingular();
  const uri = useStoredPicture({
    name: singular?.logoArquivo && `${singular.logoArquivo}.png`,
    address: singular?.logo,
  });
  return (
    <Image
      accessibilityLabel={singular?.nome || 'Corvia'}
      key={uri}
      resizeMode="contain"
      source={uri ? { uri } : images.CorviaLogoPNG}
      {...props}
    />
  );
}
