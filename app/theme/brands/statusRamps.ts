/**
 * Holds the colour ramps and gradients that `makeBrand` puts into each brand. A colour's place in
 * its array becomes the number in its token, so adding or removing one in the middle renames those
 * after it.
 */
const warning = [
  '#FEFDFB',
  '#FFF9ED',
  '#FFF4D5',
  '#FFECBC',
  '#FFE3A2',
  '#FFD386',
  '#F3BA63',
  '#EE9D2B',
  '#FFB224',
  '#FFA01C',
  '#AD5700',
  '#4E2009',
];

/**
 * Steps 4 and 5 are the same colour; dropping one would shift the later steps.
 */
const caution = [
  '#FFFCFC',
  '#FFF8F8',
  '#FFE5E5',
  '#FDD8D8',
  '#FDD8D8',
  '#F9C6C6',
  '#F3AEAF',
  '#EB9091',
  '#E5484D',
  '#DC3D43',
  '#CD2B31',
  '#381316',
];

const success = [
  '#FBFEFC',
  '#F2FCF5',
  '#E9F9EE',
  '#DDF3E4',
  '#CCEBD7',
  '#B4DFC4',
  '#92CEAC',
  '#30A46C',
  '#30A46C',
  '#299764',
  '#18794E',
  '#153226',
];

/**
 * Indexes start at 0 and tokens at 1: the ninth entry of `caution`, `#E5484D`, becomes
 * `caution.9`.
 */
const steps = (family: string, colours: string[]) =>
  Object.fromEntries(colours.map((colour, index) => [`${family}.${index + 1}`, colour]));

/** Ramps that all brands share. */
export const sharedRamps: Record<string, string> = {
  ...steps('caution', caution),
  ...steps('warning', warning),
  ...steps('amber', warning),
  ...steps('success', success),
  'alt.light.green': '#d4f2a6',
  'alt.light.blue': '#c5edf2',
  'alt.light.orange': '#ffd8bd',
  'alt.light.purple': '#f4cdf4',
  'alt.dark.green': '#5D770D',
  'alt.dark.blue': '#0894B3',
  'alt.dark.orange': '#ED5F00',
  'alt.dark.purple': '#A43CB4',
};

/**
 * A brand's gradient of the same name would win, as it is spread after these.
 */
export const sharedGradients = {
  'gradient.electricLight.linear': 'linear-gradient(90deg, #13DD3B 5%, #50FB60 85%)',
  'gradient.sunset.linear': 'linear-gradient(90deg, #ED5F00 5%, #FFB224 85%)',
};
