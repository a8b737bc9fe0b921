export type TabBarTheme = 'light' | 'dark';
