import { useDispatch } from 'react-redux';
import { isHallixNYApp } from '#/config/appConfig';
import { getServiceAddressRequest } from '#/redux/hallixApi/slice';
import { useMount } from '#/utils/hooks/useMount';

/** Learns where the utility delivers, in its New York edition. */
export function useHallixAccountLocation() {
  const dispatch = useDispatch();
  useMount(() => {
    if (isHallixNYApp()) dispatch(getServiceAddressRequest());
  });
}
