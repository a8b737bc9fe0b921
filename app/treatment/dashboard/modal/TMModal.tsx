import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { CustomModal } from '@/components/dialogs/CustomModal';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { Storage } from '@/core/storage/Storage';
import { offers } from '@/core/treatment/offers';
import type { PopUpType } from '@/core/treatment/offers';

import type { PopUpDashboard } from './popUpActions';
import { popUps } from './popUps';

type TMModalProps = PopUpDashboard & {
  modalType?: PopUpType | '';
  isModalVisible?: boolean;
  setModalVisible: (isVisible: boolean) => void;
  /** Runs what a button does; until that has ended, nothing that nobody asked for may follow. */
  followAnswer: (steps: () => unknown) => unknown;
  /** Runs once the pop-up is gone. */
  onModalHide?: () => void;
};

/** The dashboard's one pop-up. Which one is due, and when, is the dashboard's to say. */
export const TMModal = ({
  modalType = '',
  isModalVisible = false,
  setModalVisible,
  followAnswer,
  onModalHide,
  ...dashboard
}: TMModalProps) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment) ?? {};
  const user = useAppSelector(({ auth }) => auth.user);
  const isChatRemoved = useIsChatRemoved();
  const popUp = modalType
    ? popUps[modalType]({ ...dashboard, treatment, user, isChatRemoved })
    : undefined;
  const { title, message, buttons = [], popup_name, onBack, hidesOnTapBeside } = popUp ?? {};
  const [first, second, third] = buttons.map((button) => button || undefined);

  const offer = offers.find(({ type }) => type === modalType);
  const answer = (steps?: () => unknown) => () =>
    void followAnswer(async () => {
      for (const [flag, value] of offer?.answer ?? []) await Storage._storeDataItem(flag, value);
      await steps?.();
    });
  const goBack = () => {
    setModalVisible(false);
    if (onBack || offer?.isNews) answer(onBack)();
  };

  useEffect(() => {
    if (isModalVisible && popup_name) logEvent(events.retainers_pop_up_viewed.id, { popup_name });
  }, [isModalVisible, popup_name]);

  return (
    <CustomModal
      V1={!popup_name}
      isVisible={isModalVisible && popUp !== undefined}
      setModalVisible={setModalVisible}
      onRequestClose={goBack}
      onBackdropPress={hidesOnTapBeside ? goBack : undefined}
      onModalHide={onModalHide}
      backdropTransitionOutTiming={0}
      title={title}
      message={message}
      contentStyle={styles.message}
      successButtonText={first?.label}
      successHandler={answer(first?.run)}
      cancelButtonText={second?.label}
      cancelHandler={answer(
        popup_name
          ? () => logEvent(events.retainers_pop_up_closed.id, { popup_name })
          : second?.run,
      )}
      cancelButtonText2={third?.label}
      cancelHandler2={answer(third?.run)}
    />
  );
};

// With the card's own inset, 24 from its edges.
const styles = StyleSheet.create({ message: { marginHorizontal: 4 } });
