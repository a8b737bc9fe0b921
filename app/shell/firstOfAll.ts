import { SentryService } from '@/core/logging/SentryService';

// Whatever runs after this can crash, and is reported then.
void SentryService.initSetUp();
