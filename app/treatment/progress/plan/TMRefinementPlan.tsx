import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { typography } from '@/components/text/typography';
import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import { IntercomService } from '@/core/chat/IntercomService';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { InstructionView } from '../../hints/InstructionView';
import { CaptionTab } from '../CaptionTab';
import { HeaderPanel } from '../HeaderPanel';
import { open3dViewer } from '../open3dViewer';
import { progressLook } from '../progressLook';
import { Passage } from './Passage';
import { SmileSummary } from './SmileSummary';
import { useSummaryDownload } from './useSummaryDownload';

const TABS = ['refinement_plan', 'what_next'] as const;
type PlanTab = (typeof TABS)[number];

const caveat = (limitation: string | null | undefined) =>
  `${translations.this_is_simulation_for_illustration} ${
    limitation ? formatString(translations.we_also_cannot_treat, limitation) : ''
  }`;

/** A refinement plan that waits for the patient's approval. */
export const TMRefinementPlan = ({ navigation, route }: ScreenProps<'TMRefinementPlan'>) => {
  const isFocused = useIsFocused();
  const scroller = useRef<ScrollViewInstance>(null);
  const [plan] = useState(route.params?.treatmentPlan);
  const [tab, setTab] = useState<PlanTab>('refinement_plan');
  const [aspectRatio, setAspectRatio] = useState(4 / 3);
  const download = useSummaryDownload();
  const isChatRemoved = useIsChatRemoved();

  const handleCaptionButton = (pressed: PlanTab) => {
    scroller.current?.scrollTo({ y: 0, animated: false });
    setTab(pressed);
  };

  const video = plan?.treatment_plan;
  const viewer = plan?.d3_viewer?.url;
  return (
    <ScrollView ref={scroller} style={progressLook.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderPanel>
        <View style={[progressLook.inset, styles.titles]}>
          <Text role="heading" style={typography.heading}>
            {translations.meet_your_new_smile}
          </Text>
          <Text style={typography.note}>{translations.great_news_our_council_of_dental}</Text>
        </View>
        <View style={styles.tabs}>
          {TABS.map((each) => (
            <CaptionTab
              key={each}
              text={translations[each]}
              isSelected={each === tab}
              onPress={() => handleCaptionButton(each)}
            />
          ))}
        </View>
      </HeaderPanel>

      {tab === 'refinement_plan' ? (
        <View style={styles.content}>
          {plan && (
            <InstructionView
              instructionType="secondary-small"
              instruction={caveat(plan.cc_reviewed_case_limitation)}
            />
          )}
          {video ? (
            <View style={[progressLook.videoFrame, { aspectRatio }]}>
              <CustomVideoPlayer
                videoUri={video}
                blueEnabled
                navigation={navigation}
                setAspectRatio={setAspectRatio}
              />
            </View>
          ) : null}
          {video || viewer ? (
            <>
              <Passage
                heading="your_dorvikclear_journey"
                text="watch_video_to_see_teeth_structure"
              />
              <Passage heading="what_to_look_out_for" text="observe_movement_of_teeth" />
            </>
          ) : null}
          {viewer ? (
            <ActionButton
              kind="outlined"
              text={translations.threeD_viewer}
              onPress={() => open3dViewer(viewer)}
            />
          ) : null}
          <View style={progressLook.divider} />
          {plan?.smile_summary_url ? (
            <SmileSummary uri={plan.smile_summary_url} {...download} />
          ) : null}
          <ActionButton text={translations.next} onPress={() => handleCaptionButton('what_next')} />
        </View>
      ) : (
        <View style={styles.content}>
          <Image
            aria-hidden
            source={global_images.customer_care}
            resizeMode="contain"
            style={styles.picture}
          />
          <Passage
            heading="let_us_know_"
            text={
              isChatRemoved
                ? 'refinement_plan_next_content_no_chat'
                : 'refinement_plan_next_content'
            }
          />
          {!isChatRemoved && (
            <ActionButton
              text={translations.chat_with_dentist}
              onPress={() => void IntercomService.displayMessenger()}
            />
          )}
        </View>
      )}
    </ScrollView>
  );
};

const styles = ScaledSheet.create({
  titles: { gap: 4 },
  tabs: { width: '80%', flexDirection: 'row', alignSelf: 'center', marginTop: 12 },
  content: { gap: 24, padding: 20, paddingBottom: 32 },
  picture: { width: '95%', height: '190@ms', alignSelf: 'center' },
});
