import type { StyleProp, ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { Content, type ContentProps } from '@/ui/kit/Content';
import { DescriptionContent, type DescriptionContentProps } from './DescriptionContent';

interface DescriptionProps
  extends DescriptionContentProps,
    Pick<ContentProps, 'onBackPress' | 'refreshControl'> {
  /** Stands over the picture and the text, whose own title the header's is not. */
  subtitle?: DescriptionContentProps['title'];
  title?: string;
  /** Stays at the bottom of the screen. */
  button?: ButtonProps;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A screen that describes one thing and offers what may be done with it. */
export function Description({
  title,
  subtitle,
  button,
  onBackPress,
  refreshControl,
  containerStyle,
  ...content
}: DescriptionProps) {
  return (
    <Content
      contentContainerStyle={containerStyle}
      footer={button && <Button borderRadius={false} safeArea {...button} />}
      onBackPress={onBackPress}
      refreshControl={refreshControl}
      title={title}
    >
      <DescriptionContent {...content} title={subtitle} />
    </Content>
  );
}
