/*
 * Provides one complete set of made-up answers for the COVID application, including two pictures
 * and the sale figures. `covidTestFill` loads it with `require` inside its `__DEV__` branch; a
 * normal import elsewhere would bring the data into release builds. The figures agree with each
 * other, so change them together: 148.75 less 4.46 is 144.29. The birth year is in the Buddhist
 * Era, so 2533 is 1990.
 */
import {frozen} from '@/core/frozen';

/**
 * Builds a picture with its content embedded as a data URI, so no file has to exist on the device.
 * The ID card and the bill get the same image and differ only in `name`. `type` must match the
 * media type at the start of `uri`.
 */
const picture = (name: string) => ({
  name,
  file: 'image',
  type: 'image/jpeg',
  uri: 'data:image/jpeg;base64,/9j/4AAQSkZJRgABAQAAAQABAAD/4gHYSUNDX1BST0ZJTEUAAQEAAAHIAAAAAAQwAABtbnRyUkdCIFhZWiAH4AABAAEAAAAAAABhY3NwAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAQAA9tYAAQAAAADTLQAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAlkZXNjAAAA8AAAACRyWFlaAAABFAAAABRnWFlaAAABKAAAABRiWFlaAAABPAAAABR3dHB0AAABUAAAABRyVFJDAAABZAAAAChnVFJDAAABZAAAAChiVFJDAAABZAAAAChjcHJ0AAABjAAAADxtbHVjAAAAAAAAAAEAAAAMZW5VUwAAAAgAAAAcAHMAUgBHAEJYWVogAAAAAAAAb6IAADj1AAADkFhZWiAAAAAAAABimQAAt4UAABjaWFlaIAAAAAAAACSgAAAPhAAAts9YWVogAAAAAAAA9tYAAQAAAADTLXBhcmEAAAAAAAQAAAACZmYAAPKnAAANWQAAE9AAAApbAAAAAAAAAABtbHVjAAAAAAAAAAEAAAAMZW5VUwAAACAAAAAcAEcAbwBvAGcAbABlACAASQBuAGMALgAgADIAMAAxADb/2wBDAP//////////////////////////////////////////////////////////////////////////////////////2wBDAf//////////////////////////////////////////////////////////////////////////////////////wAARCAABAAEDASIAAhEBAxEB/8QAFQABAQAAAAAAAAAAAAAAAAAAAAL/xAAUEAEAAAAAAAAAAAAAAAAAAAAA/8QAFAEBAAAAAAAAAAAAAAAAAAAAAP/EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAMAwEAAhEDEQA/AKAB/9k=',
});

/** Sample answers for testing the COVID application form. */
export const covid_test_data = frozen({
  title: 'นางสาว',
  name: 'ทดสอบ',
  lastname: 'ระบบ',
  idcard: '1101701234561',
  email: 'test@example.com',
  telplan: '0800000000',
  sex: 'F',
  birth_day: '01',
  birth_month: '01',
  birth_year: '2533',
  career: 'พนักงานบริษัท',
  personal: 'ทายาทโดยชอบธรรม',
  title_2: 'นาย',
  personal_name: 'ทายาท',
  personal_lastname: 'ระบบ',
  address: '1',
  province: 'กรุงเทพมหานคร',
  amphoe: 'ปทุมวัน',
  district: 'ลุมพินี',
  zipcode: '10330',
  choice1: 'no',
  choice2: 'no',
  choice3: 'no',
  img_covid_idcard: picture('idcard.jpg'),
  img_covid_bill: picture('bill.jpg'),
  amount: 743.74,
  combefore: '148.75',
  tax: '4.46',
  comtax: '144.29',
});
