import {View} from 'react-native';
import {AppTheme} from '@/core/theme/appTheme';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {ButtonList} from '@/kit/pieces/ButtonList';
import {ButtonMain} from '@/kit/pieces/ButtonMain';
import {ButtonSelect} from '@/kit/pieces/ButtonSelect';
import {HeadLine} from '@/kit/pieces/HeadLine';
import {Icon} from '@/kit/pieces/Icon';
import {CardForm, Content, ContentPinkLight, ContentScrollView, LineComponent, Row} from '@/kit/pieces/layout';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {Text} from '@/platform/Text';

/** The kit's layout components and buttons, including a page with the image of a wave at the bottom. */
export default () => (
  <KuvProvider theme={AppTheme}>
    <ContentScrollView style={{backgroundColor: color.bg}}>
      <View style={{padding: 14, gap: 12}}>
        <CardForm>
          <HeadLine title="ข้อมูลผู้เอาประกันภัยและผู้รับผลประโยชน์" />
          <HeadLine title="ที่อยู่" lineWidth="" style={{marginVertical: 10}} />
          <Row style={{gap: 10}}>
            <ButtonSelect title="ไม่ระบุชื่อ" active />
            <ButtonSelect title="ระบุชื่อผู้ขับขี่" attach="2 คน" />
            <ButtonSelect title="เช่าซื้อ" sub_title="ติดต่อเจ้าหน้าที่" disabled />
          </Row>
          <ButtonList title="ชำระเต็มจำนวน" attach="รับส่วนลด" icon={icon.money} active />
          <ButtonList title="ผ่อนชำระผ่านบัตรเครดิต" icon={icon.installment} />
          <ButtonList title="ผ่อนเงินสด" sub_title="ยอดชำระไม่ถึง 5,000 บาท" icon={icon.installment} disabled />
        </CardForm>
        <ContentPinkLight>
          <Text style={fontStyle.Regular16}>กรุณาตรวจสอบชื่อ ที่อยู่ และเลขที่บัตรประชาชนให้ตรงกับเอกสาร</Text>
        </ContentPinkLight>
        <ButtonMain title="ยืนยันการแจ้งงาน" icon={<Icon iconType="Feather" iconName="check" iconColor="#fff" />} />
        <ButtonMain title="บันทึกข้อมูล" disabled />
        <View style={{height: 360}}>
          <Content wave style={{backgroundColor: '#EA2E35'}} bgStyle={{backgroundColor: color.bg}}>
            <Text style={[fontStyle.Bold20, {textAlign: 'center'}]}>รางวัลของคุณ</Text>
            <LineComponent style={{alignSelf: 'center'}} />
          </Content>
        </View>
      </View>
    </ContentScrollView>
  </KuvProvider>
);
