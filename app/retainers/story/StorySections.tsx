import { memo } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { CollapseList } from '@/components/collapseList/CollapseList';
import { CustomCompareImage } from '@/components/compareImage/CustomCompareImage';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { useAppSelector } from '@/core/store/hooks';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { SvgPicture } from '@/platform/media/SvgPicture';
import { sideways } from '@/platform/screen/sideways';

import type { AlignerStory } from './alignerStory';
import { ComparisonTable } from './ComparisonTable';
import { PaymentSection } from './PaymentSection';
import { RatingSummary, Reviews } from './Reviews';
import { SectionTitle } from './SectionTitle';
import { SmileStepCard } from './SmileStepCard';
import { StoryBanner } from './StoryBanner';
import { offersIn } from './storyRules';

type Props = { content: AlignerStory; setEnableScroll: (isEnabled: boolean) => void };

// The arrow keys move a strip that has the focus.
const strip = { ...sideways, tabIndex: 0 } as const;

/** A section that the content lacks is left out. Not drawn again when a slider takes the finger. */
export const StorySections = memo(function StorySections({ content, setEnableScroll }: Props) {
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const { showDorvikClearExtraInfo, showSliders } = offersIn(countryCode);
  const { imageUrls, feelGoodSmileSteps, comparisonTable, paymentSection, locationsInfo } = content;
  const brandIcons = imageUrls?.brandIcons ?? [];
  const sliders = imageUrls?.sliderImages ?? [];
  const locations = (content.locations ?? []).map(({ question = '', answer = [] }) => ({
    question,
    answer,
  }));

  return (
    <>
      <StoryBanner banner={content.banner} picture={imageUrls?.bannerImage} />
      {content.reviewSummary && <RatingSummary {...content.reviewSummary} />}
      {brandIcons.length > 0 && (
        <ScrollView {...strip} contentContainerStyle={styles.brands}>
          {brandIcons.map((uri, index) => (
            <SvgPicture key={index} uri={uri} height={moderateScale(32)} />
          ))}
        </ScrollView>
      )}
      {showSliders && sliders.length > 0 && (
        <View style={styles.section}>
          <SectionTitle text={content.sliderImage?.title} />
          {sliders.map(({ before, after }, index) =>
            before && after ? (
              <View key={index} style={styles.slider}>
                <CustomCompareImage
                  before={{ uri: before }}
                  after={{ uri: after }}
                  separatorType="cylindrical"
                  showSkeleton
                  setEnableScroll={setEnableScroll}
                  shouldBlockNativeResponder={false}
                />
              </View>
            ) : null,
          )}
        </View>
      )}
      {feelGoodSmileSteps && (
        <View style={styles.steps}>
          <SectionTitle text={feelGoodSmileSteps.title} style={styles.stepsTitle} />
          <ScrollView {...strip} contentContainerStyle={styles.cards}>
            {feelGoodSmileSteps.steps?.map((step, index) => (
              <SmileStepCard key={index} cardDetails={step} icon={imageUrls?.stepIcons?.[index]} />
            ))}
          </ScrollView>
        </View>
      )}
      {comparisonTable && (
        <ComparisonTable
          tableData={comparisonTable}
          showDorvikClearExtraInfo={showDorvikClearExtraInfo}
        />
      )}
      {paymentSection && (
        <PaymentSection
          data={paymentSection}
          paymentOptionIcons={imageUrls?.paymentOptionIcons ?? []}
          showDorvikClearExtraInfo={showDorvikClearExtraInfo}
        />
      )}
      {content.reviewsSection && <Reviews {...content.reviewsSection} />}
      <View style={styles.band} />
      <View style={styles.section}>
        <SectionTitle text={locationsInfo?.title} />
        {locationsInfo?.description ? (
          <Text style={[typography.note, typography.centred]}>{locationsInfo.description}</Text>
        ) : null}
        <View>
          <CollapseList type="list" listInfo={locations} />
        </View>
      </View>
    </>
  );
});

const styles = ScaledSheet.create({
  brands: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 20,
    paddingBottom: 20,
  },
  section: { gap: 16, paddingVertical: 32, paddingHorizontal: 20 },
  slider: { overflow: 'hidden', borderRadius: 12 },
  steps: { gap: 16, paddingVertical: 32, backgroundColor: Colors.ALICE_BLUE_6 },
  stepsTitle: { paddingHorizontal: 20, textAlign: 'left' },
  cards: { gap: '16@ms', paddingHorizontal: 20 },
  band: { height: '16@ms', backgroundColor: Colors.SNOW },
});
