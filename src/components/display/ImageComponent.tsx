export {ImageComponent} from '@/kit/base/ImageComponent';
