import type { DeepLinkAttributes } from '@/core/records/DeepLinkAttributes';
import type { AssessmentPhoto, Pose } from '@/core/records/Lead';
import type { AlertContent, ToastContent } from '@/core/records/Overlays';
import type {
  KeptSwitchPhoto,
  LocalPhoto,
  SwitchDay,
  UnsentPhoto,
} from '@/core/records/PhotoRecords';
import type { TabBarTheme } from '@/core/records/TabBarTheme';
import type { ShopWebViewRequest, WebViewRequest } from '@/core/records/WebViewRequest';

import type { ObtUser, StoredTreatment, TriedReview, WaitingPhotos } from './storedRecords';
import type * as Types from './ActionTypes';

/** A retaken photo that has reached storage and waits to be submitted. */
interface PendingPhoto {
  readonly url: string;
  readonly key: string;
}

export type PendingPhotos = Readonly<Partial<Record<Pose, PendingPhoto>>>;

/** What a visitor had chosen on a product page before going to sign in. */
export interface GuestSession {
  readonly items?: Readonly<Record<string, { readonly productId: string; readonly qty: number }>>;
  readonly pageParams?: {
    readonly categoryId?: string;
    readonly variantColor?: string;
    readonly isBanner?: boolean;
  };
}

/** The actions that screens and services dispatch themselves, with what each carries. */
type PlainAction =
  | { readonly type: typeof Types.SAVE_OBT_USER; readonly payload: Partial<ObtUser> }
  | { readonly type: typeof Types.SAVE_TREATMENT; readonly payload: StoredTreatment | null }
  | { readonly type: typeof Types.SAVE_PATIENTS; readonly payload: readonly unknown[] }
  | {
      readonly type: typeof Types.STORE_COUNTRY;
      readonly country: {
        readonly status: string;
        readonly countryCode: string;
        readonly country: string;
      };
    }
  | { readonly type: typeof Types.SET_SHOP_WEBVIEW; readonly payload: Partial<ShopWebViewRequest> }
  | {
      readonly type: typeof Types.SET_BLOG_WEBVIEW | typeof Types.SET_SKYTRAIL_WEBVIEW;
      readonly payload: Partial<WebViewRequest>;
    }
  | {
      readonly type: typeof Types.STORE_LUMSMART_SWITCH_PHOTOS;
      readonly payload: { readonly photo: KeptSwitchPhoto; readonly index: 0 | 1 | 2 };
    }
  | {
      readonly type: typeof Types.REMOVE_LUMSMART_SWITCH_PHOTOS;
      /** Only these, by their addresses; without them all three. */
      readonly payload?: readonly string[];
    }
  | { readonly type: typeof Types.TRY_CLINIC_REVIEW; readonly payload: TriedReview }
  | { readonly type: typeof Types.KEEP_SWITCH_DAY; readonly payload: SwitchDay | undefined }
  | { readonly type: typeof Types.KEEP_UNSENT_PHOTOS; readonly payload: readonly UnsentPhoto[] }
  | { readonly type: typeof Types.BRING_BACK_PHOTOS; readonly payload: WaitingPhotos }
  | {
      readonly type: typeof Types.SAVE_OBT_USER_PHOTOS;
      readonly payload: {
        readonly imageType: Pose;
        readonly image: Readonly<Partial<Record<Pose, Partial<AssessmentPhoto>>>>;
      };
    }
  | {
      readonly type: typeof Types.LEADS_IMAGE_RETAKE_SUCCESS;
      readonly imageType: Pose;
      readonly url: string;
      readonly imageKey: string;
    }
  | { readonly type: typeof Types.SET_PENDING_OBT_IMAGES; readonly images?: PendingPhotos }
  | {
      readonly type: typeof Types.OBT_SOURCE_UPDATE;
      readonly data: { readonly leadSource: string; readonly opportunitySource: string };
    }
  | { readonly type: typeof Types.OBT_STAGE_UPDATE; readonly stage: string }
  | { readonly type: typeof Types.ANALYTICS_DL_PRESS; readonly attributes: DeepLinkAttributes }
  | { readonly type: typeof Types.BOTTOM_TAB_VISIBILITY_TOGGLE; readonly visibility: boolean }
  | { readonly type: typeof Types.SET_BOTTOM_TAB_THEME; readonly theme: TabBarTheme }
  | { readonly type: typeof Types.SAVE_PHOTOS_LOCAL; readonly payload: readonly LocalPhoto[] }
  | { readonly type: typeof Types.DISPLAY_TOAST; readonly payload: ToastContent }
  | { readonly type: typeof Types.DISPLAY_ALERT; readonly payload: AlertContent }
  | {
      readonly type: typeof Types.WARRANTY_ACTIVATE_INPUT_SET;
      readonly payload: { readonly serialNo: string; readonly purchaseSource: string };
    }
  | { readonly type: typeof Types.SHOP_GUEST_SESSION_UPDATE; readonly payload: GuestSession };

type FieldsOf<Action> = Action extends unknown ? Exclude<keyof Action, 'type'> : never;

/**
 * What the request layer dispatches, and every action that carries nothing. The reply is
 * whatever the server sent: a reducer reads it with the readers of its records.
 */
type RequestAction = {
  readonly type: string;
  readonly res?: unknown;
  readonly extraPayload?: unknown;
} & { readonly [Field in FieldsOf<PlainAction>]?: undefined };

export type StoreAction = PlainAction | RequestAction;
