import type { Meta, StoryObj } from '@storybook/react-native';
import { HorizontalGradientCircularProgress } from './HorizontalGradientCircularProgress';

export default { title: 'Legacy/Atoms/HorizontalGradientCircularProgress' } satisfies Meta;

const DEFAULTS = { x1: 0, x2: 0.826, progress: 0.5, size: 200, width: 25 };

const ring = (name: string, changes: Partial<typeof DEFAULTS>): StoryObj => {
  const { x1, x2, ...shape } = { ...DEFAULTS, ...changes };
  return {
    name: `HorizontalGradientCircularProgress - ${name}`,
    render: () => (
      <HorizontalGradientCircularProgress
        {...shape}
        backingCircleProps={{ color: '#CBCCC466', opacity: 0.4 }}
        gradients={{
          x1,
          x2,
          offset0Stop: { color: '#4597CB', opacity: 1 },
          offset1Stop: { color: '#00148C', opacity: 1 },
        }}
      />
    ),
  };
};

export const HorizontalGradientCircularProgress0 = ring('0%', { progress: 0 });
export const HorizontalGradientCircularProgress25 = ring('25%', { progress: 0.25 });
export const HorizontalGradientCircularProgress50 = ring('50%', { progress: 0.5 });
export const HorizontalGradientCircularProgress75 = ring('75%', { progress: 0.75 });
export const HorizontalGradientCircularProgress100 = ring('100%', { progress: 1 });
export const HorizontalGradientCircularProgress100WithX10X205 = ring('100% with x1:0 & x2:0.5 ', {
  progress: 1,
  x1: 0,
  x2: 0.5,
});
export const HorizontalGradientCircularProgress100WithWidth10 = ring('100% with width:10', {
  progress: 1,
  width: 10,
});
export const HorizontalGradientCircularProgress100WithWidth50 = ring('100% with width:50', {
  progress: 1,
  width: 50,
});
export const HorizontalGradientCircularProgress100WithSize50 = ring('100% with size:50', {
  progress: 1,
  size: 50,
  width: 5,
});
