import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { outOfReach } from '@/components/layout/outOfReach';
import { Page } from '@/components/layout/Page';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { PatientRow } from '@/core/records/Patient';
import { useAppDispatch } from '@/core/store/hooks';
import { storeTreatment } from '@/core/store/storeActions';

import { staffLook } from '../staffLook';
import { PAGE_STATUSES } from './patientLists';
import { PatientsPage } from './PatientsPage';
import { PatientsTabHeader } from './PatientsTabHeader';
import { SearchBar } from './SearchBar';
import { useListsState, usePatientLists } from './usePatientLists';

const goHome = () => resetRoot([{ name: 'NewHome' }]);

export const Patients = ({ navigation, route }: ScreenProps<'Patients'>) => {
  const dispatch = useAppDispatch();
  const lists = usePatientLists();
  const { width } = useAppWindow();
  const pager = useRef<CarouselHandle>(null);
  const [current, setCurrent] = useState(0);
  const [height, setHeight] = useState<number>();
  const isLoading = useListsState(lists, ({ pages }) => pages[current]?.first === 'loading');

  const turnTo = (index: number) => {
    pager.current?.snapToItem(index);
    if (index === current) return;
    setCurrent(index);
    void lists.search(index, '');
  };

  const open = useCallback(
    (patient: PatientRow) =>
      void dispatch(storeTreatment(patient, () => navigation.navigate('PatientPhotos'))),
    [dispatch, navigation],
  );

  return (
    <Page
      scrolls={false}
      isLoading={isLoading}
      onBack={route.params?.comefrom === 'notifications' ? goHome : undefined}
      header={
        <>
          <PatientsTabHeader
            activeTab={current}
            onPressAll={() => turnTo(0)}
            onPressInProgress={() => turnTo(1)}
            onPressCompleted={() => turnTo(2)}
          />
          <SearchBar
            lists={lists}
            page={current}
            onPressFilter={() => navigation.navigate('Filter', lists.getState().filter)}
          />
        </>
      }
    >
      <View
        style={staffLook.fill}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Carousel
          ref={pager}
          data={PAGE_STATUSES}
          width={width}
          keepsPages
          onSnapToItem={setCurrent}
          renderItem={(_, index) => (
            <View {...outOfReach(index !== current)} style={{ height }}>
              <PatientsPage lists={lists} index={index} onOpen={open} />
            </View>
          )}
        />
      </View>
    </Page>
  );
};
