#import <UIKit/UIKit.h>

/// iOS stops an app a moment after people have left it, and what was being sent has no answer then: a photo, an order,
/// or the renewal of a session, which would be over. On request it grants the app about half a minute more.
@interface TimeToFinish : NSObject
@end

@implementation TimeToFinish

+ (void)load
{
  [NSNotificationCenter.defaultCenter addObserver:self
                                         selector:@selector(ask)
                                             name:UIApplicationDidEnterBackgroundNotification
                                           object:nil];
}

+ (void)ask
{
  UIApplication *app = UIApplication.sharedApplication;
  __block UIBackgroundTaskIdentifier task = UIBackgroundTaskInvalid;
  // An app that keeps the time for longer than it is granted is ended.
  void (^giveBack)(void) = ^{
    if (task == UIBackgroundTaskInvalid) return;
    [app endBackgroundTask:task];
    task = UIBackgroundTaskInvalid;
  };
  task = [app beginBackgroundTaskWithExpirationHandler:giveBack];
  dispatch_after(dispatch_time(DISPATCH_TIME_NOW, 25 * NSEC_PER_SEC), dispatch_get_main_queue(), giveBack);
}

@end
