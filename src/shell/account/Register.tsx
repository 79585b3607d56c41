import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {told} from '@/core/alert/told';
import {delay} from '@/core/clock';
import {dispatch} from '@/core/navigation/navigate';
import {REGISTER} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {form_register} from '@/forms/account/person';
import {isConfirmed} from './accountRules';

const NOTHING_TYPED = {name: '', tel: '', email: '', password: '', confirm_password: ''};

/** A member of the public opens an account of his own. */
export const Register = screenWrapper()(({openLoading, closeLoading}: ScreenProps) => {
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const isComplete = Object.values(typed).every(Boolean) && isConfirmed(typed);

  useEffect(() => closeLoading, [closeLoading]);

  const send = async () => {
    openLoading();
    await delay(1000);
    const {confirm_password: _, ...body} = typed;
    if (await told(POST(REGISTER, body))) dispatch('Login');
    else closeLoading();
  };

  return (
    <ContentScrollView style={styles.page}>
      <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
      {form_register.map((item) => (
        <Form
          key={item.ref}
          item={item}
          value={typed}
          onChangeText={(ref, text) => setTyped((before) => ({...before, [ref]: text}))}
        />
      ))}
      <View style={styles.button}>
        <ButtonMain title="ยืนยัน" disabled={!isComplete} onPress={send} />
      </View>
    </ContentScrollView>
  );
});

const styles = StyleSheet.create({page: {backgroundColor: '#fff'}, button: {marginTop: normalize(24)}});
