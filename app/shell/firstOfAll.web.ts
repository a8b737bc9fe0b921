import { SentryService } from '@/core/logging/SentryService';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { loadFonts, loadRemainingFonts } from '@/platform/fonts/browserFonts.web';

loadFonts();
void afterFirstScreen().then(() => {
  void SentryService.initSetUp();
  void loadRemainingFonts();
});
