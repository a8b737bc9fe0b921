import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Page } from '@/components/layout/Page';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';

import { HeaderWithCart } from '../components/HeaderWithCart';

type Props = Omit<ComponentProps<typeof Page>, 'header'> & { onClickCart?: () => void };

export const PageWithCart = ({ onClickCart = () => navigateTo('Cart'), ...page }: Props) => {
  const count = useAppSelector(({ shop }) => shop.cart.count);
  return (
    <Page
      {...page}
      header={
        <HeaderWithCart
          count={count}
          onClickBack={pressBack}
          onClickCart={onClickCart}
          containerStyle={styles.header}
        />
      }
    />
  );
};

const styles = StyleSheet.create({ header: { marginBottom: 8 } });
