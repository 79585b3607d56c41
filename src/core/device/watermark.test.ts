import {stampPicture} from '@/platform/stampPicture';
import {onStampWaterMark} from './watermark';

jest.mock('@/platform/stampPicture', () => ({stampPicture: jest.fn()}));

test.each([
  [{realWidth: 4000, take: true}, 50, 240],
  [{realWidth: 2047, take: true}, 40, 240],
  [{realWidth: 2048}, 30, 120],
  [{realWidth: 1000}, 20, 120],
])(
  'for a photo with %p, the watermark has the font size %p and a logo of %p pixels',
  async (info, fontSize, logoSize) => {
    await onStampWaterMark('file:///1.jpg', info, new Date(2026, 0, 9, 8, 5, 7));
    expect(stampPicture).toHaveBeenLastCalledWith(
      'file:///1.jpg',
      expect.objectContaining({text: 'Kuv Insurance Broker 09-01-2026 08:05:07', fontSize, logoSize}),
    );
  },
);
