/** How a partner's product, a charger or a tariff, is presented. */
export type PartnerPresentation = {
  is_partner: boolean;
  partner_icon: string | null;
  partner_colour: `#${string}` | null;
  partner_title: string | null;
  partner_description: string | null;
  partner_url: string | null;
  card_large: string | null;
};
