import { View } from 'react-native';
import { keepsWebLinks } from '@/platform/openOutside';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { Page } from '../styleGuide';
import { Header } from './Header';
import { SiteView, type SiteViewProps } from './SiteView';

export interface SitePageProps
  extends Pick<WebPageProps, 'mayLoad' | 'holdsCall'>,
    Omit<SiteViewProps, 'children'> {
  title: string;
  /** Nothing while it is asked for. */
  address: string | undefined;
}

/** Another site inside the app. */
export function SitePage({
  title,
  address,
  holdsCall,
  mayLoad = keepsWebLinks,
  ...view
}: SitePageProps) {
  return (
    <View style={Page}>
      <Header label={title} type="arrow" />
      <SiteView {...view}>
        {(events) =>
          address && (
            <WebPage {...events} holdsCall={holdsCall} mayLoad={mayLoad} source={{ address }} />
          )
        }
      </SiteView>
    </View>
  );
}
