import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Page } from '@/components/layout/Page';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';

import { HeaderWithCart } from '../components/HeaderWithCart';

export const PageWithCart = (page: Omit<ComponentProps<typeof Page>, 'header'>) => {
  const count = useAppSelector(({ shop }) => shop.cart.count);
  return (
    <Page
      {...page}
      header={
        <HeaderWithCart
          count={count}
          onClickBack={pressBack}
          onClickCart={() => navigateTo('Cart')}
          containerStyle={styles.header}
        />
      }
    />
  );
};

const styles = StyleSheet.create({ header: { marginBottom: 8 } });
