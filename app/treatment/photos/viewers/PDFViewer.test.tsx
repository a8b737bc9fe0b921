import { render, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { Logger } from '@/core/logging/Logger';
import { store } from '@/core/store/store';
import { downloadToCache } from '@/platform/files/files';

import { PDFViewer } from './PDFViewer';

jest.mock('@/platform/files/files');
jest.mock('react-native-pdf-renderer', () => ({}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('a document that does not open is reported without the signature in its address', async () => {
  const reported = jest.spyOn(Logger, 'error').mockImplementation();
  const uri = 'https://files.example/plan.pdf?signature=1';
  jest.mocked(downloadToCache).mockRejectedValue(new Error(`Unable to download ${uri}`));
  const route = { params: { source: { uri } } } as ComponentProps<typeof PDFViewer>['route'];
  render(
    <Provider store={store}>
      <PDFViewer {...({ route } as ComponentProps<typeof PDFViewer>)} />
    </Provider>,
  );
  await waitFor(() => expect(reported).toHaveBeenCalled());
  const [error] = reported.mock.lastCall ?? [];
  expect(String(error)).toMatch(/https:\/\/files\.example\/plan\.pdf$/);
});
