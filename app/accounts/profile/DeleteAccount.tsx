import { useState } from 'react';
import { Text, View } from 'react-native';

import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { showFailure } from '@/core/messages/showFailure';
import { showMessage } from '@/core/messages/showMessage';
import { navigateTo } from '@/core/navigation/navigationService';
import { isBody, isRefused } from '@/core/requests/answers';
import { apiCall, showHeldFailure } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import { getUserDeleteStatus } from '@/core/requests/UserApi';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { DeletionButton } from './DeletionButton';

/**
 * Asks for the deletion, which the care team carries out days later: the session goes on. Where the reply
 * says nothing or was lost, the account's state tells whether the request has arrived.
 */
const deleteAccount = async () => {
  logEvent(events.account_deletion_request_sent.id);
  const answer = await apiCall({
    API_CALL: { method: 'GET' },
    url: `/users/delete-ever?app_version=${encodeURIComponent(AppConfig.APP_VERSION)}`,
    extraPayload: silent,
  });
  if (isRefused(answer)) return answer;
  const account = await getUserDeleteStatus();
  const hasArrived = isBody(account) && account.state === 'DELETED_INITIATED';
  return hasArrived ? account : answer;
};

const boxes: readonly { title: TextKey; points: readonly TextKey[] }[] = [
  {
    title: 'Profile_DeleteAccount_you_missing_out',
    points: [
      'Profile_DeleteAccount_you_missing_out_point_1',
      'Profile_DeleteAccount_you_missing_out_point_2',
      'Profile_DeleteAccount_you_missing_out_point_3',
      'Profile_DeleteAccount_you_missing_out_point_4',
    ],
  },
  {
    title: 'Profile_DeleteAccount_some_information_retained',
    points: [
      'Profile_DeleteAccount_some_information_retained_point_1',
      'Profile_DeleteAccount_some_information_retained_point_2',
    ],
  },
  {
    title: 'Profile_DeleteAccount_why_request_rejected',
    points: [
      'Profile_DeleteAccount_why_request_rejected_point_1',
      'Profile_DeleteAccount_why_request_rejected_point_2',
    ],
  },
];

export const DeleteAccount = ({ navigation, route }: ScreenProps<'DeleteAccount'>) => {
  const [hasConsented, setHasConsented] = useState(false);
  const { send, isSending } = useSend();
  const [isConfirmed, setIsConfirmed] = useState(false);

  const askForDeletion = () =>
    void send(deleteAccount, {
      leadOn: () => setIsConfirmed(true),
      tellElsewhere: () =>
        showMessage({
          title: translations.Profile_DeleteAccount_modal_title,
          description: translations.Profile_DeleteAccount_modal_message,
        }),
      onFailure: (error) => (error ? showHeldFailure(error) : showFailure()),
    });

  const keepAccount = () => {
    logEvent(events.account_deletion_request_cancelled.id);
    navigation.goBack();
  };

  return (
    <Page title={translations.Profile_DeleteAccount_delete_account} isForm>
      <View style={styles.content}>
        {boxes.map(({ title, points }) => (
          <View key={title} style={styles.box}>
            <Text style={typography.strong}>{translations[title]}</Text>
            {points.map((point) => (
              <View key={point} style={styles.point}>
                <Text style={[typography.note, styles.text]}>•</Text>
                <Text style={[typography.note, styles.text, styles.pointText]}>
                  {translations[point]}
                </Text>
              </View>
            ))}
          </View>
        ))}
        <AcknowledgementText
          isChecked={hasConsented}
          toggleChecked={() => setHasConsented(!hasConsented)}
          text={translations.Profile_DeleteAccount_by_clicking_this}
          checkIcon={global_images.icon_tick_white}
          containerStyle={styles.consent}
        />
        <DeletionButton
          kind="filled"
          disabled={!hasConsented}
          isLoading={isSending}
          onPress={askForDeletion}
        />
        <ActionButton
          kind="plain"
          text={translations.Profile_DeleteAccount_keep_my_account}
          onPress={keepAccount}
        />
      </View>
      <CustomModal
        isVisible={isConfirmed}
        setModalVisible={setIsConfirmed}
        title={translations.Profile_DeleteAccount_modal_title}
        message={translations.Profile_DeleteAccount_modal_message}
        successButtonText={translations.ok}
        successHandler={() => navigateTo('EditProfile', { ...route.params, deleteInitiated: true })}
      />
    </Page>
  );
};

const styles = ScaledSheet.create({
  content: { gap: 12 },
  box: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: Colors.WHITE_SMOKE },
  point: { flexDirection: 'row', gap: 8 },
  text: { color: Colors.JAGUAR },
  pointText: { flex: 1 },
  consent: { marginVertical: 12 },
});
