import {ScrollView} from 'react-native';
import {PADDING, Row} from '@/components/layout';
import {CarouselNews} from '@/components/rows/CarouselNews';
import {RenderBrands} from '@/components/rows/RenderBrands';
import {RenderFileCampaign} from '@/components/rows/RenderFileCampaign';
import {RenderVideoList} from '@/components/rows/RenderVideoList';
import {picture} from '../picture';

const nothing = () => {};

const news = ['#F54953', '#4678B2', '#00b02a', '#FFA115'].map((fill, index) => ({
  image: picture(fill),
  title: `${index + 1} โปรโมชั่นประกันรถยนต์ชั้น 1 ผ่อน 0% นานสูงสุด 10 เดือนสำหรับลูกค้าใหม่`,
  description: 'about:blank',
}));

/** News, videos, files and logos. */
export default () => (
  <ScrollView contentContainerStyle={{paddingBottom: PADDING, gap: 12}}>
    <CarouselNews data={news} />
    <CarouselNews data={news} classicDesign={false} />
    <CarouselNews data={news.slice(0, 1)} classicDesign={false} />
    <CarouselNews data={[]} />
    <RenderVideoList
      item={{
        video_id: 1,
        ytb_link: '',
        title: 'วิธีการแจ้งงานประกันภัยรถยนต์ผ่านแอปพลิเคชันทีละขั้นตอน',
        img_url: picture('#698FF2', 160, 90),
      }}
    />
    <RenderFileCampaign item={{campaign_name: 'แคมเปญประกันภัยรถยนต์ประเภท 1 ซ่อมห้าง ปี 2569'}} onPress={nothing} />
    <Row alignItems="flex-start" style={{gap: 12}}>
      <RenderBrands
        item={[
          {no: 1, brand: 'โตโยต้า', icon: picture('#F54953', 80, 80)},
          {no: 2, brand: 'ฮอนด้า', icon: picture('#4678B2', 80, 80)},
        ]}
        value="โตโยต้า"
        onPress={nothing}
      />
      <RenderBrands item={[{no: 3, brand: 'อีซูซุ', icon: picture('#00b02a', 80, 80)}]} onPress={nothing} />
    </Row>
  </ScrollView>
);
