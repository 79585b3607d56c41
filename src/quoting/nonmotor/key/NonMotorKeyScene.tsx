import {NextButton} from '@/components/buttons/NextButton';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {getParams, routePush} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import {tellWhyNotReady, useServerForm} from '@/forms/fields/useServerForm';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {getOBJNonMotor} from '@/forms/nonmotor/keyedOffers';
import {SectionForm} from '@/kit/forms/SectionForm';
import {askKeyForm} from './askKeyForm';
import {KeyFiles} from './KeyFiles';
import {startOfNonMotorKeyForm, withKeyForm} from './keyForm';
import {keyRules} from './keyRules';

const LOADING = 'กำลังโหลดข้อมูล';

/** Types in what an insurer has offered outside the app, for one line of insurance, and makes a quotation of it. */
const NonMotorKeyScene = (props: ScreenProps) => {
  const {flow, header, type_ins} = getParams<'NonMotorKeyScene'>(props);
  const {openFlashMessage} = props;
  const request = useRequest(props);
  const {result, load, ...loading} = useLoad(() => askKeyForm(flow), {
    onLoaded: (loaded) => screen.set(withKeyForm(flow, loaded, screen.getLatest())),
  });

  const {onChange, onPick} = keyRules(flow, result?.lists);
  const warn = (header: string) => openFlashMessage({type: 'warn', header});
  // A form that nobody has touched isn't quoted, whatever it requires.
  const rules: ServerFormRules = {
    onChange: (...change) => ({disabled: false, ...onChange(...change)}),
    onPick(field, option, values, help) {
      const patch = onPick(field, option, values, help);
      if (patch?.dont_reject === false) warn(`${values.company}ไม่รับทำประกันในเขตของคุณ`);
      if (patch?.data_amount_inc?.length === 0) warn('ไม่พบเบี้ยประกันสำหรับอายุนี้ กรุณาตรวจสอบปีเกิด');
      return {disabled: false, ...patch};
    },
  };
  const screen = useServerForm(startOfNonMotorKeyForm, rules);
  const {data_file_filter, disabled} = screen.values;
  const {page, places, showMissing} = useWayToMissing(screen);

  const quote = () => {
    const answers = screen.answers();
    const ask = async () => {
      await delay();
      return POST(getOBJNonMotor(flow, answers).URL, answers);
    };
    return request(
      ask,
      ({url, url_img, filename}) =>
        routePush('Quotation', {
          header: 'งานคีย์มือ',
          item: {...answers, quo_url: url, quo_img: url_img, filename, flow, jobType: 'KEY'},
        }),
      {loadingText: LOADING},
    );
  };

  return (
    <FormPage ref={page} type_ins={type_ins} header={header}>
      {result ? (
        <>
          <SectionForm {...screen.form} partViews={places} />
          {flow === 'TRANS' && <KeyFiles files={data_file_filter} />}
          <NextButton
            title="ยืนยัน"
            isComplete={!disabled && screen.isReady}
            onNext={quote}
            showMissing={() => showMissing() || tellWhyNotReady(!disabled)}
          />
        </>
      ) : (
        <LoadState {...loading} onRetry={load} />
      )}
    </FormPage>
  );
};

export default screenWrapper()(NonMotorKeyScene);
