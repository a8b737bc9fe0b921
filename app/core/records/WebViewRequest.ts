/** A page for the web-view overlay, which shows it while `visible` is true and `url` is set. */
export interface WebViewRequest {
  readonly visible: boolean;
  /** False once the page was closed. */
  readonly url: string | false | null;
  /** The kind of page. */
  readonly toWebsite?: string | null;
  readonly injectedJavaScript?: string | null;
  /** Some pages crash Android's hardware drawing. */
  readonly androidHardwareAccelerationDisabled?: boolean;
  readonly androidLayerType?: 'none' | 'software' | 'hardware';
}

export interface ShopWebViewRequest extends WebViewRequest {
  /** A new value makes the overlay build the page anew. */
  readonly key: number;
  /** True while the page that was loaded first still shows. */
  readonly isInitialScreen: boolean;
  readonly isReviewCollection?: boolean;
  /** What came with the push that asked for reviews. */
  readonly shopReviewNotificationInfo?: {
    readonly reviewIds?: unknown;
    readonly products?: readonly {
      readonly product?: unknown;
      readonly notification_count?: number;
    }[];
  };
}
