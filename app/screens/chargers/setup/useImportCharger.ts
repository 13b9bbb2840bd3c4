import { useDispatch, useSelector } from 'react-redux';
import { checkEVSESerialNumberRequest, getEVSEError } from '#/redux/evses/slice';
import { isSaving } from '#/redux/saving';

type Import = Parameters<typeof checkEVSESerialNumberRequest>[0];

/** Adds a charger. A yes and a no have screens of their own; any other answer is the form's to tell. */
export function useImportCharger() {
  const dispatch = useDispatch();
  const isImporting = useSelector(isSaving(checkEVSESerialNumberRequest));
  const error = useSelector(getEVSEError);
  const importCharger = (charger: Import) => dispatch(checkEVSESerialNumberRequest(charger));
  return { isImporting, importCharger, error };
}
