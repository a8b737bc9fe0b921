import { readdirSync } from 'node:fs';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Path } from 'react-native-svg';

import { BackIconBlack } from './BackIconBlack';
import type { IconProps } from './Icon';

const names = readdirSync(__dirname)
  .filter((file) => file.endsWith('.tsx') && !file.includes('.test.') && !/^Icons?\./.test(file))
  .map((file) => file.replace('.tsx', ''));

test('every file draws the icon it is named after', () => {
  const broken = names.filter((name) => {
    const Drawn = jest.requireActual<Record<string, ComponentType<IconProps>>>(`./${name}`)[name];
    if (!Drawn) return true;
    const shapes = render(<Drawn width={30} />).UNSAFE_queryAllByType(Path);
    return shapes.length === 0 || shapes.some(({ props }) => !/^M[\d\s.,a-zA-Z-]+$/.test(props.d));
  });

  expect(broken).toEqual([]);
});

test('a missing width follows the height, and a colour handed on as undefined is the default', () => {
  const byHeight = render(<BackIconBlack height={18} color={undefined} />).toJSON();
  const byBoth = render(<BackIconBlack width={18} height={18} />).toJSON();

  expect(byHeight).toEqual(byBoth);
});
