/*
 * Mounts a place dialog and opens it right away with a sample hospital, without waiting for a
 * press.
 */
import {useEffect, useRef} from 'react';
import {icon} from '@/core/theme/icons';
import {ModalMap, type ModalMapHandle} from '@/dialogs/modals/ModalMap';

const hospital = {
  name: 'โรงพยาบาลกลางเมืองเพื่อประชาชน',
  formatted_address: '99 ถนนกลางเมือง แขวงปทุมวัน เขตปทุมวัน กรุงเทพมหานคร 10330',
  formatted_phone_number: '',
  url: 'https://example.com',
  icon: icon.hospital,
};

/** A place without a phone number. */
export default function PlacePage() {
  const dialog = useRef<ModalMapHandle>(null);
  // React attaches refs before it runs effects, so `dialog.current` is set here. The empty
  // dependency list keeps later renders from opening the dialog again.
  useEffect(() => dialog.current?.open(hospital), []);
  return <ModalMap ref={dialog} />;
}
