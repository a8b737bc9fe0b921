import { SentryService } from '@/core/logging/SentryService';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { loadFonts, loadRemainingFonts } from '@/platform/fonts/browserFonts.web';

loadFonts();

// The second press of a double-click selects text: after a button, all of the page that it has opened.
let isAfterButton = false;
document.addEventListener(
  'mousedown',
  (event) => {
    if (event.detail < 2)
      isAfterButton =
        event.target instanceof Element &&
        event.target.closest('button, a, [role=button]') !== null;
    else if (isAfterButton) event.preventDefault();
  },
  true,
);

void afterFirstScreen().then(() => {
  void SentryService.initSetUp();
  void loadRemainingFonts();
});
