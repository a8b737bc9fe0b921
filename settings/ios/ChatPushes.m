#import <Intercom/Intercom.h>
#import <React/RCTBridgeModule.h>

/// Tells the scripts whether the notification that started the app is the chat's.
@interface ChatPushes : NSObject <RCTBridgeModule>
@end

@implementation ChatPushes

RCT_EXPORT_MODULE()

- (dispatch_queue_t)methodQueue {
  return dispatch_get_main_queue();
}

RCT_EXPORT_METHOD(isOwn:(NSDictionary *)message
                  resolver:(RCTPromiseResolveBlock)resolve
                  rejecter:(RCTPromiseRejectBlock)reject) {
  resolve(@([Intercom isIntercomPushNotification:message]));
}

@end
