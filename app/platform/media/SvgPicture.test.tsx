import { render, screen, waitFor } from '@testing-library/react-native';
import { Path } from 'react-native-svg';

import { SvgPicture } from './SvgPicture';

test('a logo has the colours that stand in its style sheet', async () => {
  const logo = `<svg viewBox="0 0 20 10"><defs><style>.a{fill:#2caae2}.b,.c{fill:red}</style></defs>
    <path class="a" d="M0 0h9v9z"/><path class="c" d="M0 0h9v9z"/></svg>`;
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(logo));
  render(<SvgPicture uri="https://pictures.example/logo.svg" height={30} />);
  await waitFor(() => {
    const shapes = screen.UNSAFE_getAllByType(Path);
    expect(shapes.map(({ props }) => props.fill)).toEqual(['#2caae2', 'red']);
  });
});
