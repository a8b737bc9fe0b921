import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';

import { translations } from '@/localization/translations';

import { CustomButton } from '../buttons/CustomButton';
import { guideStyles } from './guideStyles';
import { Paginations } from '../progress/Paginations';

type Props = {
  /** The side with the pointer: what the bubble explains is there. */
  arrowDirection?: 'up' | 'down' | 'none';
  heading?: string;
  content?: string;
  children?: ReactNode;
  /** Counted from 0. */
  activeSlide?: number;
  dotsLength?: number;
  skipHandler?: () => void;
  buttonPressHandler: () => void;
  /** The last step: nothing to skip, and a button text of its own. */
  doneText?: boolean;
  buttonContent?: string;
};

/** One step of a guided tour. */
export const Bubble = ({
  arrowDirection = 'down',
  heading,
  content,
  children,
  activeSlide = 0,
  dotsLength = 0,
  skipHandler,
  buttonPressHandler,
  doneText = false,
  buttonContent,
}: Props) => (
  <View>
    {arrowDirection === 'up' && <View style={guideStyles.upPointer} testID="pointer-up" />}
    <View style={guideStyles.bubble}>
      <View>
        {heading ? (
          <Text accessibilityRole="header" style={guideStyles.heading}>
            {heading}
          </Text>
        ) : null}
        {content ? <Text style={guideStyles.content}>{content}</Text> : null}
        {children}
      </View>
      <View style={guideStyles.bottomRow}>
        {dotsLength > 0 && (
          <Paginations
            activeSlide={activeSlide}
            dotsLength={dotsLength}
            containerStyle={guideStyles.dotRow}
            dotElement={<View style={guideStyles.activeDot} />}
            inactiveDotElement={<View style={guideStyles.inactiveDot} />}
          />
        )}
        <View style={guideStyles.buttons}>
          {!doneText && (
            <TouchableOpacity
              accessibilityRole="button"
              onPress={skipHandler}
              style={guideStyles.skip}
            >
              <Text style={guideStyles.skipText}>{translations.skip_capital}</Text>
            </TouchableOpacity>
          )}
          <CustomButton
            text={doneText ? buttonContent || translations.done_only : translations.next}
            handleButtonClick={buttonPressHandler}
            activeOpacity={0.9}
            containerStyle={guideStyles.buttonFrame}
            buttonStyle={guideStyles.button}
            textStyle={guideStyles.buttonText}
          />
        </View>
      </View>
    </View>
    {arrowDirection === 'down' && <View style={guideStyles.downPointer} testID="pointer-down" />}
  </View>
);
