import { useId } from 'react';
import Svg, { Defs, FeColorMatrix, Filter, Image } from 'react-native-svg';

/** Fills its parent. It is drawn as SVG, since iOS has no colour filter for a plain view. */
export const GreyPicture = ({ uri }: { uri: string }) => {
  const filter = `grey${useId().replaceAll(/\W/g, '')}`;
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <Filter id={filter}>
          <FeColorMatrix type="saturate" values="0" />
        </Filter>
      </Defs>
      <Image
        href={{ uri }}
        width="100%"
        height="100%"
        preserveAspectRatio="xMidYMid slice"
        filter={`url(#${filter})`}
      />
    </Svg>
  );
};
