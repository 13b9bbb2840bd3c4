import { type ReactNode, useEffect, useState } from 'react';
import { Image } from 'react-native';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';

type PictureProps = {
  src?: string;
  alt?: string;
  /** Stand here until the picture is known, and for one that can't be loaded. */
  words: ReactNode;
  /** Opens the link that it stands in. */
  onPress?: () => void;
};

/** A picture among texts, no wider than itself. */
export function Picture({ src, alt, words, onPress }: PictureProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    if (!src) return;
    Image.getSize(
      src,
      (width, height) => setSize({ width, height }),
      () => {},
    );
  }, [src]);
  // An iPhone gives what is no picture a size of nothing.
  if (!size?.height) return words;
  return (
    <OptionalButton
      accessible={Boolean(alt || onPress)}
      accessibilityLabel={alt}
      accessibilityRole={onPress ? 'link' : 'image'}
      onPress={onPress}
      style={{ maxWidth: size.width }}
    >
      <Image
        source={{ uri: src }}
        style={{ width: '100%', aspectRatio: size.width / size.height }}
      />
    </OptionalButton>
  );
}
