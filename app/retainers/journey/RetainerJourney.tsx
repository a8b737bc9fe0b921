import { View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { FailedState } from '@/components/loading/FailedState';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';

import { NonRetainerUser } from './NonRetainerUser';
import { RetainerDashboard } from './RetainerDashboard';
import { RetainerHeader } from './RetainerHeader';
import { fetchRetainerData } from './retainerRequests';

export const RetainerJourney = ({ navigation }: ScreenProps<'RetainerJourney'>) => {
  const email = useAppSelector(({ auth }) => auth.user.email);
  const { status, body, reload } = useLoad(fetchRetainerData, []);
  const aboutRetainersNavigation = () => navigation.navigate('AboutRetainers');

  return (
    <Page header={<RetainerHeader />} isLoading={status === 'loading'}>
      {status === 'failed' && <FailedState onTryAgain={reload} />}
      {body && (
        <View style={{ paddingHorizontal: 20 }}>
          {body.data?.amount ? (
            <RetainerDashboard retainer={body.data} onPressAbout={aboutRetainersNavigation} />
          ) : (
            <NonRetainerUser email={email} handleMoreInfoButtonPress={aboutRetainersNavigation} />
          )}
        </View>
      )}
    </Page>
  );
};
