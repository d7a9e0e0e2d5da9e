import { View } from 'react-native';
import { keepsWebLinks } from '@/platform/openOutside';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { Page } from '../styleGuide';
import { Header } from './Header';
import { SiteView, type SiteViewProps } from './SiteView';
import { useClose } from './useGoBack';
import { CallAccess, OpenCall } from './VideoCall';

export interface SitePageProps
  extends Pick<WebPageProps, 'mayLoad' | 'holdsCall' | 'takesPhotos'>,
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
  takesPhotos,
  ...view
}: SitePageProps) {
  const close = useClose();
  const site = (
    <SiteView {...view}>
      {(events) =>
        address && (
          <>
            {holdsCall && <OpenCall />}
            <WebPage
              {...events}
              holdsCall={holdsCall}
              mayLoad={mayLoad}
              onOutside={close}
              source={{ address }}
              takesPhotos={takesPhotos}
            />
          </>
        )
      }
    </SiteView>
  );
  return (
    <View style={Page}>
      <Header label={title} type="arrow" />
      {holdsCall ? <CallAccess>{site}</CallAccess> : site}
    </View>
  );
}
