import { useState } from 'react';
import { ActivityIndicator, Keyboard, Text, View } from 'react-native';

import { ColorPicker } from '@/components/fields/ColorPicker';
import { DropDown } from '@/components/fields/DropDown';
import { fieldLook } from '@/components/fields/formFieldLook';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Colors } from '@/core/constants/Colors';
import type { WarrantyProduct } from '@/core/records/Warranty';
import { useLoad } from '@/core/requests/useLoad';
import { getColorCode } from '@/core/shop/shopMappers';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { getProductAndVariants } from '../warrantyRequests';
import { hasColors, variantIn, variantName } from './claimRules';
import type { Variant } from './claimRules';

type Props = {
  products: readonly WarrantyProduct[];
  device?: WarrantyProduct;
  variant?: Variant;
  onSelectDevice: (id: string) => void;
  onSelectVariant: (variant: Variant | undefined) => void;
};

const VariantField = ({
  device,
  variant,
  onSelectVariant,
}: Required<Pick<Props, 'device' | 'onSelectVariant'>> & Pick<Props, 'variant'>) => {
  const codes = useAppSelector(({ warranty }) => warranty.variants.get(device.id));
  const [isListOpen, setIsListOpen] = useState(false);
  const { variants = [] } = device;
  const isByColor = hasColors(device);
  const onSelectColor = (code: string) => onSelectVariant(variantIn(device, code));
  // Nothing to choose, and nothing to recognise it by.
  if (!isByColor && variants.length === 1) return null;
  return (
    <View>
      <Text style={fieldLook.label}>{translations.warranty_select_device_color}</Text>
      {isByColor ? (
        <View style={styles.colors}>
          <ColorPicker
            accessibilityKey="Claim_Submission"
            colors={[...new Set(codes)].filter((code) => code !== undefined)}
            selectedColor={getColorCode(variant?.color)}
            onChange={onSelectColor}
            outerContainerStyle={styles.color}
          />
        </View>
      ) : (
        <DropDown
          accessibilityLabel={translations.warranty_select_device_color}
          items={variants.map((each, id) => ({ id, option: variantName(each) }))}
          selectedItem={variant && variantName(variant)}
          isDropdownVisible={isListOpen}
          toggleDropdown={() => {
            Keyboard.dismiss();
            setIsListOpen(!isListOpen);
          }}
          onSelectItem={({ key }) => onSelectVariant(variants[Number(key)])}
        />
      )}
    </View>
  );
};

/** Which device a claim is about, and its colour. */
export const DeviceFields = ({
  products,
  device,
  variant,
  onSelectDevice,
  onSelectVariant,
}: Props) => {
  const [isListOpen, setIsListOpen] = useState(false);
  // The way into the warranty has mostly loaded them already.
  const load = useLoad(getProductAndVariants, products.length === 0 ? [] : null);

  return (
    <>
      <View>
        <Text style={fieldLook.label}>{translations.warranty_select_device}</Text>
        <DropDown
          accessibilityLabel={translations.warranty_select_device}
          items={products.map(({ id, name = '' }) => ({ id, option: name }))}
          selectedItem={device?.name}
          isDisabled={products.length < 2}
          isDropdownVisible={isListOpen}
          toggleDropdown={() => {
            Keyboard.dismiss();
            setIsListOpen(!isListOpen);
          }}
          onSelectItem={({ key }) => onSelectDevice(String(key))}
        />
      </View>
      {load.status === 'loading' && (
        <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
      )}
      {products.length === 0 && load.status !== 'loading' && (
        <LoadFailure
          message={translations.something_went_wrong}
          isTrying={load.isReloading}
          onTryAgain={() => void load.reload()}
        />
      )}
      {device && <VariantField key={device.id} {...{ device, variant, onSelectVariant }} />}
    </>
  );
};

const styles = ScaledSheet.create({
  // The first circle, not its touch area, lines up with the label.
  colors: { marginLeft: -3 },
  color: { width: '36@ms', height: '36@ms' },
});
