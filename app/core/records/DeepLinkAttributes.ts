/** What the attribution service tells of a link: its campaign, and fields of the link's own. */
export interface DeepLinkAttributes {
  readonly deep_link_value?: string;
  readonly utm_campaign?: string;
  readonly [field: string]: unknown;
}
