import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

import { CollapseList } from '@/components/collapseList/CollapseList';
import { useReducedMotion } from '@/components/layout/motion';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getInitialCatalogueVariants } from '@/core/shop/catalogueChoices';
import type { ProductPage } from '@/core/shop/pageRecords';
import type { GuestSession } from '@/core/store/actions';
import { SHOP_GUEST_SESSION_CLEAR, SHOP_GUEST_SESSION_UPDATE } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { SaveWithBundle } from '../bundles/SaveWithBundle';
import { Title } from '../components/Title';
import { AddedToCartPopup } from '../purchase/AddedToCartPopup';
import { addSelection } from '../purchase/addSelection';
import type { AddToCart } from '../purchase/addSelection';
import { Footer, useFooterRoom } from '../purchase/Footer';
import { SignInPrompt } from '../purchase/SignInPrompt';
import { usePurchase } from '../purchase/usePurchase';
import { ReviewLink } from '../reviews/ReviewLink';
import { useReviews } from '../reviews/useReviews';
import { Reviews } from '../reviews/Reviews';
import { Banners } from './Banners';
import { Benefits } from './Benefits';
import { CatalogueCards } from './CatalogueCards';

type Props = {
  page: ProductPage & { id: string };
  pageParams: NonNullable<GuestSession['pageParams']>;
  cartCount: number;
};

/** A product page that was loaded, and has something to sell. */
export const ProductOffer = ({ page, pageParams, cartCount }: Props) => {
  const { catalogues = {}, saveWithBundleCatalogues: bundles, faq = [] } = page;
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  const parked = useAppSelector(({ shop }) => shop.guestSession.items);
  const reviews = useReviews(page.id);
  const [needsSignIn, setNeedsSignIn] = useState(false);
  const [isSheetShowing, setIsSheetShowing] = useState(false);

  const handleAddToCart: AddToCart = async (lines) => {
    if (isSignedIn) return addSelection(lines);
    setNeedsSignIn(true);
    return undefined;
  };
  const purchase = usePurchase({
    catalogues,
    opening: getInitialCatalogueVariants(page, pageParams.variantColor),
    parked: isSignedIn ? parked : undefined,
    handleAddToCart,
  });
  useEffect(() => {
    dispatch({ type: SHOP_GUEST_SESSION_CLEAR });
  }, [dispatch]);
  const parkSelection = () =>
    dispatch({
      type: SHOP_GUEST_SESSION_UPDATE,
      payload: { items: purchase.selection, pageParams },
    });

  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const reviewsBlock = useRef<ViewInstance>(null);
  const animated = !useReducedMotion();
  // Measured anew each time: a browser tells no layout when an opened question only pushes them down.
  const scrollToReviews = () => {
    if (!content.current) return;
    reviewsBlock.current?.measureLayout(content.current, (_, y) =>
      scroller.current?.scrollTo({ y, animated }),
    );
  };

  const paddingBottom = useFooterRoom();
  return (
    <>
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
        <View ref={content} collapsable={false} style={[styles.content, { paddingBottom }]}>
          <Banners banners={page.banners} />
          <View style={styles.section}>
            <Title label={page.trademarkName} name={page.name} status={page.label} />
            <ReviewLink reviews={reviews} onPress={scrollToReviews} />
            <Benefits benefits={page.benefits} />
          </View>
          <View style={styles.section}>
            <CatalogueCards {...{ catalogues, purchase }} isBundle={page.isBundle} />
          </View>
          <View style={styles.section}>
            {page.faqTitle ? (
              <Text role="heading" style={typography.section}>
                {page.faqTitle}
              </Text>
            ) : null}
            <CollapseList
              type="product-listing"
              listInfo={faq.map(({ id, question = '', answer = '' }) => ({ id, question, answer }))}
              onExpand={() => logEvent(events.product_info_opened.id, { product: page.name })}
              lastItemStyle={styles.lastQuestion}
            />
            <View ref={reviewsBlock} collapsable={false}>
              <Reviews reviews={reviews} onTurnPage={scrollToReviews} />
            </View>
          </View>
          {bundles && (
            <SaveWithBundle
              {...{ bundles, cartCount, handleAddToCart }}
              bundleRating={reviews.saveWithBundleRating}
              saveWithBundleText={page.saveWithBundle}
              onSheetChange={setIsSheetShowing}
            />
          )}
        </View>
      </ScrollView>
      <Footer {...purchase.footer} />
      {purchase.popup && <AddedToCartPopup {...purchase.popup} cartCount={cartCount} />}
      <SignInPrompt
        visible={needsSignIn && !isSheetShowing}
        setVisibility={setNeedsSignIn}
        onGuestSignIn={parkSelection}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 24 },
  section: { paddingHorizontal: 20 },
  lastQuestion: { marginBottom: 12 },
});
