#import <Foundation/Foundation.h>

/// Where the server does not forbid it, iOS answers from its own store what was asked before, and goes by the address
/// alone: visits would show as they were before one was moved, and whoever signs in next would see the last person's.
/// So that store takes nothing.
@interface FreshAnswers : NSObject
@end

@implementation FreshAnswers

+ (void)load
{
  NSURLCache.sharedURLCache = [[NSURLCache alloc] initWithMemoryCapacity:0 diskCapacity:0 directoryURL:nil];
}

@end
