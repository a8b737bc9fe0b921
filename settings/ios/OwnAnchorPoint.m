#import <UIKit/UIKit.h>
#import <objc/runtime.h>

/// The bug reports' SDK replaces a setter of all views with one of its own, with which iOS 26 ends the app, whether or
/// not it is in use. This puts the phone's own setter back before there is a view.
@interface OwnAnchorPoint : NSObject
@end

@implementation OwnAnchorPoint

+ (void)load
{
  // What was added last stands first, and what the class itself brings stands last.
  Method inUse = NULL, original = NULL;
  unsigned int count = 0;
  Method *methods = class_copyMethodList(UIView.class, &count);
  for (unsigned int i = 0; i < count; i++) {
    if (!sel_isEqual(method_getName(methods[i]), @selector(setAnchorPoint:))) continue;
    if (!inUse) inUse = methods[i];
    original = methods[i];
  }
  free(methods);
  if (inUse != original) method_setImplementation(inUse, method_getImplementation(original));
}

@end
