import { mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const files = {
  'index.tsx': `
    import { registerRootComponent } from 'expo';
    import { Pressable, Text } from 'react-native';
    registerRootComponent(() => (
      <Pressable accessibilityRole="button"><Text>Start</Text></Pressable>
    ));`,
  'metro.config.js': `
    const { getDefaultConfig } = require('expo/metro-config');
    const { withQuickStart } = require(${JSON.stringify(resolve('scripts/bundler/quickStart'))});
    module.exports = withQuickStart(getDefaultConfig(__dirname));`,
  'package.json': '{ "name": "empty", "main": "index.tsx" }',
  'app.json': '{ "expo": { "name": "empty", "slug": "empty" } }',
};

/** The least that the framework can show, one button, bundled as the app is. */
export const writeEmptyApp = (folder: string) => {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
};
