import { useSelector } from 'react-redux';
import { NavBar, type NavBarProps } from '#/components/Molecules/NavBar/NavBar';
import { userProgramDetailSelector } from '#/redux/config/slice';

/** The bar of a screen that belongs to the user's program, with the program's logo. */
export function ProgramNavBar(props: NavBarProps) {
  const uri = useSelector(userProgramDetailSelector)?.program_config.logo_svg;
  return <NavBar logo={uri ? { type: 'svg', source: { uri } } : undefined} {...props} />;
}
