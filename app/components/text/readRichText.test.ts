import { readRichText } from './readRichText';

const linesOf = (html: string) =>
  readRichText(html).map(({ runs, marker, depth }) => {
    const text = runs.map((run) => (run.isBold ? `*${run.text}*` : run.text)).join('');
    return `${'  '.repeat(Math.max(0, depth - 1))}${marker ? `${marker} ` : ''}${text}`;
  });

test.each([
  ['<p>One <b>two</b>\n three</p><p>Four</p>', ['One *two* three', 'Four']],
  [
    '<ol><li>First<ul><li>Inner</li></ul></li><li><p>Second</p></li></ol>After',
    ['1. First', '  • Inner', '2. Second', 'After'],
  ],
  [
    '<div>One <strong>two</strong></div><h2>Three</h2><ul><li><div>Four</div></li></ul>Five',
    ['One *two*', '*Three*', '• Four', 'Five'],
  ],
  [
    '&check; &Dstrok;eo &frac12; gi&#7901;, m&#7895;i &ldquo;s&aacute;ng&rdquo;',
    ['✓ Đeo ½ giờ, mỗi “sáng”'],
  ],
  ['Don&#146;t&nbsp;rush &copy 2026', ['Don’t\u00a0rush © 2026']],
  ['Fish &amp; chips &lt;b&gt; &#8364;5 &#x1F600; &unknown;', ['Fish & chips <b> €5 😀 &unknown;']],
  ['<P CLASS="a > b">Shown</P>', ['Shown']],
  ['Never ended <b>bold', ['Never ended *bold*']],
  ['1 < 2 and 3 > 2', ['1 < 2 and 3 > 2']],
  ['', []],
  ['<p> </p><p>&nbsp;</p>', []],
])('%s', (html, lines) => {
  expect(linesOf(html)).toEqual(lines);
});

test('of other tags nothing but their text is left, and of scripts nothing', () => {
  const html =
    '<a href="javascript:steal()">Link</a><img src=x onerror="steal()"><script>steal()</script>' +
    '<!-- steal() --><style>p { color: steal }</style><iframe src="//steal"></iframe><script>steal(';

  expect(linesOf(html)).toEqual(['Link']);
});
