import {ScrollView} from 'react-native';
import {Rect} from 'react-native-svg';
import {ContentLoad} from '@/components/display/ContentLoad';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {GradientText} from '@/components/display/GradientText';
import {LineComponent, SeparatorComponent} from '@/components/display/LineComponent';
import {Pending} from '@/components/display/Pending';
import {Require} from '@/components/display/Require';
import {PADDING, Row} from '@/components/layout';
import {fontStyle} from '@/core/theme/fonts';
import {BlinkView} from '@/unused/components/BlinkView';
import {Label, LabelUnderLine} from '@/unused/components/Label';

/** Small display components. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING, gap: 14}}>
    <LineComponent />
    <LineComponent colors={['#F54953', '#FFD3D3']} width="40%" />
    <SeparatorComponent width="100%" />
    <Row justifyContent="flex-start">
      <Label title="เลขที่กรมธรรม์" />
      <Require />
    </Row>
    <Label title="ยังไม่ได้รับการอนุมัติ" labelStyle={{color: '#F54953', fontSize: 40}} />
    <LabelUnderLine title="ดูเงื่อนไขทั้งหมด" />
    <GradientText color={['#F54953', '#4678B2']} style={[fontStyle.Black28, {alignSelf: 'flex-start'}]}>
      ยอดขาย 1,234,567 บาท
    </GradientText>
    <BlinkView duration={800}>
      <Label title="กระพริบ" />
    </BlinkView>
    <ContentLoad viewBox="0 0 347 120" svgStyle={{height: 120}}>
      <Rect width="347" height="120" rx="5" />
    </ContentLoad>
    <Pending isPending>
      <Label title="ยอดขาย 1,234,567 บาท" />
    </Pending>
    <EmptyComponent label="ไม่พบข้อมูลกรมธรรม์ที่ท่านต้องการค้นหา" />
  </ScrollView>
);
