// The charger makes on offer, in the lists of both versions, with the models of some.
import type { EvseMake } from '#/redux/evses/types';
import type { ChargerMake, EvseModel } from '#/screens/chargers/setup/types';

type Make = {
  name: string;
  /** What an import calls it, where that differs. */
  provider?: string;
  /** Those of makes that are set up on the maker's own pages. */
  models?: string[];
  hasIcon?: false;
};

const MAKES: Make[] = [
  { name: 'ChargePoint' },
  { name: 'EO' },
  { name: 'BG SyncEV', provider: 'SyncEV' },
  { name: 'Wallbox' },
  { name: 'Easee' },
  { name: 'Enel X', provider: 'EnelX' },
  { name: 'Smartenit' },
  { name: 'Zaptec', models: ['Home 11', 'Home 22'] },
  { name: 'EN+', models: ['Compact', 'Compact with display', 'Duo'] },
  { name: 'Rolec', hasIcon: false },
];

export const iconOf = (name: string, url: string) =>
  `${url}/static/maker.png?name=${encodeURIComponent(name)}`;

export const evseMakes = (url: string): EvseMake[] =>
  MAKES.map(({ name }, index) => ({
    id: index + 1,
    make: name.toLowerCase(),
    icon: iconOf(name, url),
    icon_alt: null,
    is_partner: index < 2,
    partner_icon: null,
    partner_colour: null,
    partner_title: null,
    partner_description: null,
    partner_url: null,
    card_large: null,
    card_small: null,
  }));

export const chargerMakes = (url: string): ChargerMake[] =>
  MAKES.map(({ name, hasIcon = true }, index) => ({
    id: index + 1,
    name: name.toLowerCase(),
    display_name: name,
    icon: hasIcon ? iconOf(name, url) : null,
  }));

export const chargerModels: EvseModel[] = MAKES.flatMap(({ name: make, models = [] }, index) =>
  models.map((name, position) => ({
    id: `model-${index + 1}-${position + 1}`,
    name,
    display_name: position === 0 ? null : `${make} ${name}`,
    make: { id: index + 1, name: make.toLowerCase() },
  })),
);

/** The make as a charger's record names it. */
export const makeOfProvider = (wanted: string) =>
  MAKES.find(({ name, provider = name }) => provider === wanted)?.name ?? wanted;

export const makeOfModel = ({ make }: EvseModel) => MAKES[make.id - 1].name;
