import { useId } from 'react';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';

type GradientStop = { color: string; opacity: number };

type HorizontalGradientCircularProgressProps = {
  size: number;
  /** Of the stroke. */
  width: number;
  /** From 0 to 1. */
  progress: number;
  gradients: { x1: number; x2: number; offset0Stop: GradientStop; offset1Stop: GradientStop };
  backingCircleProps: { color: string; opacity: number };
};

export function HorizontalGradientCircularProgress({
  size,
  width,
  progress,
  gradients: { x1, x2, offset0Stop, offset1Stop },
  backingCircleProps,
}: HorizontalGradientCircularProgressProps) {
  const id = `grad${useId()}`;
  const radius = (size - width) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: width };
  return (
    <Svg width={size} height={size} testID={`circular-progress-${progress}`}>
      <Defs>
        <LinearGradient id={id} x1={x1} y1={0} x2={x2} y2={0}>
          <Stop offset={0} stopColor={offset0Stop.color} stopOpacity={offset0Stop.opacity} />
          <Stop offset={1} stopColor={offset1Stop.color} stopOpacity={offset1Stop.opacity} />
        </LinearGradient>
      </Defs>
      <Circle
        {...ring}
        stroke={backingCircleProps.color}
        strokeOpacity={backingCircleProps.opacity}
      />
      {progress > 0 && (
        <Circle
          {...ring}
          stroke={`url(#${id})`}
          strokeDasharray={[length, length]}
          strokeDashoffset={length * (1 - progress)}
          strokeLinecap="round"
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </Svg>
  );
}
