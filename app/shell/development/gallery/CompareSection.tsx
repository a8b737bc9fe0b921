import { useState } from 'react';

import { CustomCompareImage } from '@/components/compareImage/CustomCompareImage';
import { AppConfig } from '@/core/config/AppConfig';
import { global_images } from '@/core/constants/global_images';

import { Sample, Section } from './Section';

const pictures = `${new URL(AppConfig.BASE_URL).origin}/pictures/smiles`;

export const CompareSection = () => {
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);
  return (
    <Section title="Before and after">
      <Sample label={isScrollEnabled ? 'The page scrolls' : 'The page stands still'}>
        <CustomCompareImage
          before={global_images.crowding}
          after={global_images.protruding}
          setEnableScroll={setIsScrollEnabled}
        />
      </Sample>
      <Sample label="Slim, in a square">
        <CustomCompareImage
          before={{ uri: `${pictures}/0.png` }}
          after={{ uri: `${pictures}/10.png` }}
          separatorType="cylindrical"
          showSkeleton
        />
      </Sample>
      <Sample label="Cannot be loaded">
        <CustomCompareImage
          before={{ uri: `${AppConfig.BASE_URL}/nothing` }}
          after={{ uri: `${AppConfig.BASE_URL}/nothing` }}
        />
      </Sample>
    </Section>
  );
};
