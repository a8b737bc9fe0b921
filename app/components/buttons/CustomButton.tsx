import { createElement, isValidElement } from 'react';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { ActivityIndicator, Image, Text, TouchableOpacity, View } from 'react-native';
import type {
  ColorValue,
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  TouchableOpacityProps,
  ViewStyle,
} from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { BLUE_GRADIENT } from '@/core/constants/gradients';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { GradientSurface } from '../layout/GradientSurface';
import type { GradientColors } from '../layout/GradientSurface';
import { typography } from '../text/typography';
import { SwipeButton } from './SwipeButton';
import type { SwipeButtonProps } from './swipeButtonProps';

type SwipeColors = Pick<
  SwipeButtonProps,
  | 'railBackgroundColor'
  | 'railBorderColor'
  | 'railFillBackgroundColor'
  | 'railFillBorderColor'
  | 'thumbIconBackgroundColor'
  | 'thumbIconBorderColor'
  | 'disabledRailBackgroundColor'
  | 'disabledThumbIconBackgroundColor'
  | 'disabledThumbIconBorderColor'
>;

/** How screen readers and UI automation know the button; its text unless given. */
type Identity = Pick<
  TouchableOpacityProps,
  'accessible' | 'accessibilityLabel' | 'accessibilityRole' | 'testID'
>;

export type CustomButtonProps = SwipeColors &
  Identity & {
    buttonType?: 'simple' | 'gradient' | 'swipe';
    text?: string;
    /** Runs on a press; of the swipe kind, once the thumb was dragged far enough. */
    handleButtonClick?: () => void;
    disabled?: boolean;
    isLoading?: boolean;
    loaderColor?: ColorValue;
    activeOpacity?: number;
    /** The outer box fills the free space of its parent unless this says otherwise. */
    containerStyle?: StyleProp<ViewStyle>;
    buttonStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    /** A picture; of the swipe kind, what is drawn inside the thumb. */
    image?: ImageSourcePropType | ComponentType | ReactElement;
    imageStyle?: StyleProp<ImageStyle>;
    startIcon?: ReactNode;
    svgIcon?: ReactNode;
    gradientColor?: GradientColors;
    buttonSize?: { width?: number | string; height?: number | string };
    swipeContainer?: StyleProp<ViewStyle>;
    railStyles?: StyleProp<ViewStyle>;
    titleStyles?: StyleProp<TextStyle>;
    shouldResetAfterSuccess?: boolean;
    showGradientRailBackground?: boolean;
    /** Receives the function that puts the thumb back. */
    forceReset?: (reset: () => void) => void;
    handleSwipeStart?: () => void;
    handleSwipeFail?: () => void;
    /** Asks the owner to hold its scroll view still during a drag. */
    setDisableScroll?: (isDisabled: boolean) => void;
    railBorderWidth?: number;
    thumbIconBorderWidth?: number;
  };

type Picture = CustomButtonProps['image'];

const isComponent = (image: Picture): image is ComponentType =>
  typeof image === 'function' ||
  (typeof image === 'object' && '$$typeof' in image && !isValidElement(image));

const isPicture = (image: Picture): image is ImageSourcePropType =>
  Boolean(image) && !isComponent(image) && !isValidElement(image);

const drawingOf = (image: Picture) => {
  if (isComponent(image)) return createElement(image);
  if (isPicture(image)) return <Image source={image} />;
  return image;
};

export const CustomButton = (props: CustomButtonProps) => {
  const { buttonType = 'simple', containerStyle } = props;
  return (
    <View style={[styles.frame, containerStyle]}>
      {buttonType === 'simple' && <SimpleBody {...props} />}
      {buttonType === 'gradient' && <GradientBody {...props} />}
      {buttonType === 'swipe' && <SwipeBody {...props} />}
    </View>
  );
};

type TouchableProps = CustomButtonProps & { style: StyleProp<ViewStyle>; children: ReactNode };

const TouchableBody = ({
  text,
  handleButtonClick,
  disabled = false,
  isLoading = false,
  activeOpacity = 0.5,
  accessible,
  accessibilityLabel = isLoading && !text ? translations.loading : text,
  accessibilityRole = 'button',
  testID,
  style,
  children,
}: TouchableProps) => (
  <TouchableOpacity
    {...{ accessible, accessibilityLabel, accessibilityRole, testID, activeOpacity, style }}
    aria-busy={isLoading}
    disabled={disabled || isLoading}
    onPress={handleButtonClick}
  >
    {children}
  </TouchableOpacity>
);

const SimpleBody = (props: CustomButtonProps) => {
  const { text, isLoading, loaderColor = Colors.WHITE, image, startIcon, svgIcon } = props;
  return (
    <TouchableBody {...props} style={[styles.simple, props.buttonStyle]}>
      {isLoading ? (
        <ActivityIndicator aria-hidden color={loaderColor} />
      ) : (
        <>
          {isPicture(image) && <Image source={image} resizeMode="cover" style={props.imageStyle} />}
          {startIcon}
          {text ? (
            <Text style={[styles.text, styles.simpleText, props.textStyle]}>{text}</Text>
          ) : null}
          {svgIcon}
        </>
      )}
    </TouchableBody>
  );
};

const GradientBody = (props: CustomButtonProps) => {
  const { text, isLoading, image, svgIcon, gradientColor = BLUE_GRADIENT } = props;
  return (
    <TouchableBody {...props} style={styles.gradientFrame}>
      <GradientSurface colors={gradientColor} style={[styles.gradient, props.buttonStyle]}>
        {isLoading ? (
          <ActivityIndicator aria-hidden color={Colors.BLACK} style={styles.gradientLoader} />
        ) : (
          <>
            {text ? <Text style={[styles.text, props.textStyle]}>{text}</Text> : null}
            {svgIcon}
            {isPicture(image) && (
              <Image source={image} resizeMode="cover" style={props.imageStyle} />
            )}
          </>
        )}
      </GradientSurface>
    </TouchableBody>
  );
};

// A colour that is not given paints nothing here; the rail's own colours hold only without this frame.
const SwipeBody = ({
  text = '',
  handleButtonClick,
  image,
  imageStyle,
  buttonSize = {},
  swipeContainer,
  handleSwipeStart,
  handleSwipeFail,
  railBackgroundColor = '',
  railBorderColor = '',
  railFillBackgroundColor = '',
  railFillBorderColor = '',
  thumbIconBackgroundColor = '',
  thumbIconBorderColor = '',
  disabledRailBackgroundColor = '',
  disabledThumbIconBackgroundColor = '',
  disabledThumbIconBorderColor = '',
  disabled,
  isLoading,
  shouldResetAfterSuccess,
  showGradientRailBackground,
  forceReset,
  setDisableScroll,
  railBorderWidth,
  thumbIconBorderWidth,
  railStyles,
  titleStyles,
}: CustomButtonProps) => (
  <SwipeButton
    title={text}
    titleStyles={titleStyles}
    width={buttonSize.width}
    height={buttonSize.height}
    containerStyles={swipeContainer}
    railStyles={railStyles}
    thumbIconComponent={drawingOf(image)}
    thumbIconStyles={imageStyle}
    onSwipeStart={handleSwipeStart}
    onSwipeSuccess={handleButtonClick}
    onSwipeFail={handleSwipeFail}
    {...{
      railBackgroundColor,
      railBorderColor,
      railFillBackgroundColor,
      railFillBorderColor,
      thumbIconBackgroundColor,
      thumbIconBorderColor,
      disabledRailBackgroundColor,
      disabledThumbIconBackgroundColor,
      disabledThumbIconBorderColor,
      disabled,
      isLoading,
      shouldResetAfterSuccess,
      showGradientRailBackground,
      forceReset,
      setDisableScroll,
      railBorderWidth,
      thumbIconBorderWidth,
    }}
  />
);

const styles = ScaledSheet.create({
  // Not `flex: 1`: beside it, phones take the `flexBasis: 'auto'` of a caller for none.
  frame: { flexGrow: 1, flexShrink: 1, flexBasis: '0%' },
  simple: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: '16@ms',
    borderRadius: '30@vs',
    backgroundColor: Colors.WHITE,
  },
  simpleText: { color: Colors.BLACK },
  gradientFrame: { flexGrow: 1 },
  gradient: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: '6@ms',
    paddingHorizontal: '20@ms',
    borderRadius: '20@ms',
  },
  text: {
    flexShrink: 1,
    ...typography.body,
    textAlign: 'center',
    color: Colors.WHITE,
  },
  gradientLoader: { flex: 1 },
});
