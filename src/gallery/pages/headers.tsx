/*
 * Lays out the variants of the screen headers under three working tab bars. The headers get
 * callbacks that do nothing and a navigation object with a single method, so pressing them leads
 * nowhere. Only the tab bars keep state, in a component of their own, so that changing a tab
 * doesn't render the headers again.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {BackToMember} from '@/components/headers/BackToMember';
import {HeaderDrawer} from '@/components/headers/HeaderDrawer';
import {HeaderProfile} from '@/components/headers/HeaderProfile';
import {HeaderStep} from '@/components/headers/HeaderStep';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeaderTitleIpad} from '@/components/headers/HeaderTitleIpad';
import {HeaderTitlePolicy} from '@/components/headers/HeaderTitlePolicy';
import {Tabbar, TabCouponBar} from '@/components/headers/Tabbar';
import {LifeFlow_2} from '@/constants/life/steps';

/**
 * One function for every required callback whose effect doesn't matter here.
 */
const nothing = () => {};
/**
 * Stands for the navigator in the headers that take one. It has openDrawer and nothing else, so a
 * header that starts to call another navigation method needs that method added here.
 */
const navigation = {openDrawer: nothing};

/**
 * Uses each title as its own key, so the titles within one bar must differ: tabs('ใช้แล้ว',
 * 'หมดอายุ') gives two items whose key and title are the same text.
 */
const tabs = (...titles: string[]) => titles.map((title) => ({key: title, title}));

/**
 * Holds one selected index for three bars, so a press in one bar moves the selection in the others
 * too.
 */
function Bars() {
  // Counts from 0, so the first tab of each bar is selected at the start.
  const [index, setIndex] = useState(0);
  return (
    <>
      <Tabbar index={index} item={tabs('รอผ่อนชำระ', 'ครบกำหนด')} onPress={setIndex} />
      <Tabbar index={index} item={tabs('รหัสใหม่', 'โอนโค้ด', 'ประวัติการแจ้งโค้ด')} onPress={setIndex} />
      <TabCouponBar index={index} item={tabs('คูปองที่ใช้ได้', 'ใช้แล้ว', 'หมดอายุ')} onPress={setIndex} />
    </>
  );
}

/** Screen headers and tab bars. */
export default () => (
  <ScrollView contentContainerStyle={{gap: 12}}>
    <Bars />
    <HeaderTitle title="แจ้งงานคีย์มือ" onPress={nothing} />
    <HeaderTitle title="รายงานค่าคอม" subtitle="Week ปัจจุบัน 52" onPress={nothing} />
    <HeaderTitle title="ประกันอัคคีภัยบ้านอยู่อาศัยและทรัพย์สินภายในที่พักอาศัยแบบเต็มวงเงินเพิ่มขึ้นทุกปี" onPress={nothing} />
    <HeaderTitle title="สมาชิกทีม" rightComponent={() => <BackToMember />} onPress={nothing} />
    <HeaderTitle title="เปลี่ยนรหัสผ่าน" disabledBack />
    <HeaderTitleIpad title="สรุปแบบประกันชีวิต" onPress={nothing} />
    <HeaderTitlePolicy title="ข้อกำหนดและเงื่อนไข" onPress={nothing} />
    <HeaderStep title="ชำระเงิน" step={2} onPress={nothing} />
    <HeaderStep title="ใบเสนอราคาประกันชีวิต" step={3} flow={LifeFlow_2} onPress={nothing} />
    <HeaderDrawer classicDesign navigation={navigation} />
    <View style={{backgroundColor: '#EB4E51'}}>
      <HeaderDrawer navigation={navigation} />
    </View>
    <HeaderProfile navigation={navigation} onPress={nothing} />
  </ScrollView>
);
