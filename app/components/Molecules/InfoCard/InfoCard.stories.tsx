import type { Meta, StoryObj } from '@storybook/react-native';
import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { Examples } from '#/catalogue/Examples';
import { mockedUserProgramDetail } from '#/catalogue/mock/program';
import { doNothing } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { images } from '#/config/pictures';
import { InfoCard, InfoCardCircle } from './InfoCard';

export default { title: 'Molecules' } satisfies Meta;

const TITLED = { title: 'A snappy title goes here', subtitle: 'Subtitle', onPress: doNothing };
const PLAIN = {
  body: 'Subtitle Lorem ipsum dolor sit amet, consectetur adipiscing elit. Lacus id.',
  onPress: doNothing,
};

const initials = (
  <InfoCardCircle>
    <Box
      width="100%"
      height="100%"
      alignItems="center"
      justifyContent="center"
      background="neutral.5"
    >
      <Text variant="body.semibold">RE</Text>
    </Box>
  </InfoCardCircle>
);
const logo = (
  <InfoCardCircle>
    <SvgUri uri={mockedUserProgramDetail.program_config.logo_svg} width="80%" height="80%" />
  </InfoCardCircle>
);
const present = images.present && (
  <InfoCardCircle>
    <Image source={images.present} resizeMode="contain" style={{ width: '80%', height: '80%' }} />
  </InfoCardCircle>
);

export const InfoCardExamples: StoryObj = {
  name: 'InfoCard',
  render: () => (
    <Examples>
      <InfoCard {...TITLED} leadingComponent={initials} />
      <InfoCard {...PLAIN} leadingComponent={logo} />
      <InfoCard {...PLAIN} leadingComponent={present} />
      <InfoCard
        {...TITLED}
        leadingComponent={<Illustration name="Gift" width={55} height={55} />}
      />
    </Examples>
  ),
};
