import { ButtonCard } from '@/components/buttons/ButtonCard';
import { CrownIcon } from '@/components/icons/CrownIcon';
import { formatString, translations } from '@/localization/translations';

type Props = { firstPrize: string; isLoading: boolean; onPressCard: () => void };

export const ReferralCampaignCard = ({ firstPrize, isLoading, onPressCard }: Props) => (
  <ButtonCard
    heading={formatString(translations.ReferralCampaign_contest_card, firstPrize)}
    icon={<CrownIcon />}
    showGif
    isLoading={isLoading}
    handleButtonClick={() => onPressCard()}
  />
);
