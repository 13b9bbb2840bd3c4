import { call, put } from 'typed-redux-saga';
import { getHallixServiceAddressURL } from '#/config/apiConfig';
import { translate } from '#/i18n/translator';
import { get } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import { latest } from '../workers';
import {
  getServiceAddressFailure,
  getServiceAddressRequest,
  getServiceAddressSuccess,
} from './slice';
import type { UtilityServiceAddress } from './types';

function* getServiceAddress() {
  const response = yield* call(async () =>
    get<UtilityServiceAddress>({ endpoint: getHallixServiceAddressURL() }),
  );
  yield* put(getServiceAddressSuccess(bodyOf(response, translate('errorMessage.loadData'))));
}

export function* hallixApiSaga() {
  yield* latest(getServiceAddressRequest, getServiceAddress, { failure: getServiceAddressFailure });
}
