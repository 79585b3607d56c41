/*
 * Shows headings for pages, cards and chat, together with progress bars, steps and ranking
 * banners, in one scrolling page. Before anything renders, the module fills the session store with
 * a sample user, so components that read the session find one. The other data comes in through
 * props, and the callbacks passed do nothing. ButtonLine stands outside the scroll view, beside it
 * in a fragment, so it doesn't scroll away with the headings.
 */
import {ScrollView, View} from 'react-native';
import {ButtonLine} from '@/components/buttons/ButtonLine';
import {BackToMember} from '@/components/headers/BackToMember';
import {HeadBack} from '@/components/headers/HeadBack';
import {HeaderIcon, HeaderRoundedIcon} from '@/components/headers/HeaderIcon';
import {HeaderRank} from '@/components/headers/HeaderRank';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeadLine, HeadType} from '@/components/headers/HeadLine';
import {HeadLineChat, HeadLineChat_Soon} from '@/components/headers/HeadLineChat';
import {HeadLineSale, HeadLineSapce} from '@/components/headers/headLines';
import {MenuViewChatRoom} from '@/components/headers/MenuViewChatRoom';
import {StepQuestionComponent} from '@/components/headers/StepQuestionComponent';
import {CardForm, PADDING} from '@/components/layout';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {HeaderWait} from '@/unused/components/HeaderWait';
import {HeadLinePoint, HeadLineViewDetail} from '@/unused/components/headLines';
import {ProgressBar} from '@/unused/components/ProgressBar';
import {WelcomeUser} from '@/unused/components/WelcomeUser';
import {picture} from '../picture';

/**
 * Fills the callbacks for going back, muting and marking as unread, so the samples can be pressed
 * without changing anything.
 */
const nothing = () => {};

// Runs once, when the module is first loaded, and not on each render. It has to stay at the top
// level: inside the component, it would write to a shared store during rendering, and components
// might read the session before it is filled. Nothing here restores the earlier values, so the
// sample user remains in the store after the page is left. The two progress bars below don't
// depend on it; their props stand for 60 % (120 of 200) and 10 % (20 of 200), a wide and a narrow
// bar for the text to fit.
sessionStore.set({rank_type: 3, cuscode: 'KV1234', fullname: 'สมหญิง ใจดี', user_level: 'gold'});

/** Titles in pages and cards, progress bars and the ranking banner. */
export default () => (
  <>
    <ScrollView>
      <HeaderTitle
        title="กลุ่ม Chat"
        onPress={nothing}
        rightComponent={() => (
          <MenuViewChatRoom muteChatState={false} muteChatFunc={nothing} unreadAllState={0} unreadAllFunc={nothing} />
        )}
      />
      <View style={{padding: PADDING, gap: 14}}>
        <HeadLine title="ข้อมูลผู้เอาประกันภัย" />
        <HeadLine title="ประเภทประกัน" followText />
        <HeadType title="ข้อมูลรถยนต์" />
        <HeadLineSale title="ยอดขายรวม" total="1,234,567" unit=" บาท" />
        <HeadLinePoint title="สิทธิ์คงเหลือ" point={3} />
        <HeadLineSapce title="รายละเอียดกรมธรรม์" path="about:blank" />
        <HeadLineChat title="เมนูหลัก" />
        <HeadLineChat_Soon title="ติดต่อสอบถาม" />
        <HeadLineViewDetail title="ความคุ้มครองประกันภัยรถยนต์ภาคสมัครใจ" />
        <ProgressBar Max={200} Value={120} Color={color.btn_main} textShow />
        <ProgressBar Max={200} Value={20} Color={color.btn_main} textShow />
        <StepQuestionComponent step={10} data={Array.from({length: 9}, () => ({fill: true}))} />
        <CardForm>
          <HeaderIcon title="ข้อมูลลูกค้า" image={icon.profile} />
          <HeaderRoundedIcon title="คุณสมหญิง ใจดี" image={{uri: picture('#698FF2', 80, 80)}} w={50} h={50} />
          <HeadBack />
        </CardForm>
        <HeaderWait item={{quo_num: 'QU6901234', number_car: '1กข 1234', name: 'สมชาย ใจดี', tel: '081-234-5678'}} />
      </View>
      <HeaderRank event="TopSale" imgExam={picture('#4678B2')} />
      <HeaderRank event="NewMember" todayUser={12345} />
      <View style={{padding: PADDING, backgroundColor: color.red_main}}>
        <WelcomeUser />
        <BackToMember />
      </View>
    </ScrollView>
    <ButtonLine />
  </>
);
