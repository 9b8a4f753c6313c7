import { useState } from 'react';
import { Animated } from 'react-native';
import { ProductTile } from './ProductTile';
import { Background, Products, Tabs, Tiles } from './styles';
import { Tab } from './Tab';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { gradients, moderateScale } from '@/presentation/theme';
import { isAndroid } from '@/presentation/theme/device';
import { meetsMinimumBuild } from '@/domain/minimumBuild';
import type { MinimumBuild, ProductLineConfig } from '@/domain/productLines';
import { device } from '@/platform/device';
import { useAppSelector } from '@/state/hooks';
import type { SelectedProductLineFlow } from '@/state/slices/products';
import { useTexts } from '@/state/translation';

type LineId = ProductLineConfig['id'];

/** From top to bottom. */
const GRADIENT_COLORS: Record<LineId, readonly [string, string, string]> = {
  LIFE_INSURANCE: gradients.rose,
  TRAVEL_INSURANCE: gradients.lagoon,
  PROPERTY_INSURANCE: gradients.sand,
  MOBILITY_INSURANCE: gradients.sand,
};

/** A browser has no build number: it always runs the newest. */
const build = device.buildNumber || 'Infinity';

const isForThisBuild = (entry: { min_build_version?: MinimumBuild }) =>
  meetsMinimumBuild(entry.min_build_version, isAndroid ? 'android' : 'ios', build);

type ProductsTabBarProps = { showModalProduct: (selected: SelectedProductLineFlow) => void };

/** What the agency sells in the customer's country: a tab for each line, a tile for each product. */
export const ProductsTabBar = ({ showModalProduct }: ProductsTabBarProps) => {
  const { i18n } = useTexts();
  const lines = useAppSelector((state) => state.products.productLines);
  const [selected, setSelected] = useState<LineId>('LIFE_INSURANCE');
  // The tiles of the last line leave before the next ones come.
  const [shown, setShown] = useState(selected);
  const offset = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);

  const choose = (id: LineId) => {
    setSelected(id);
    Animated.parallel([glide(offset, -25, 200), glide(opacity, 0, 300)]).start(({ finished }) => {
      if (!finished) return;
      setShown(id);
      Animated.parallel([glide(offset, 0, 200), glide(opacity, 1, 300)]).start();
    });
  };

  const products = lines.find(({ id }) => id === shown)?.product_line_flows ?? [];
  return (
    <>
      <Tabs role="tablist">
        {lines.map((line) => (
          <Tab
            key={line.id}
            id={line.id}
            icon={line.icon}
            name={i18n(line.title)}
            color={GRADIENT_COLORS[line.id][0]}
            selectedTab={line.id === selected}
            disabled={line.is_coming_soon || !isForThisBuild(line)}
            onPress={choose}
          />
        ))}
      </Tabs>
      <Products>
        <Background colors={GRADIENT_COLORS[selected]} />
        <Animated.ScrollView
          style={{ marginTop: moderateScale(12), opacity, transform: [{ translateY: offset }] }}
        >
          <Tiles>
            {products
              .filter((product) => !product.is_hidden)
              .map((product) => (
                <ProductTile
                  key={product.id}
                  title={product.title}
                  imageName={product.icon}
                  disable={!product.is_eligible || !isForThisBuild(product)}
                  onPress={() =>
                    showModalProduct({ productLineID: product.id, productLineFlowID: shown })
                  }
                />
              ))}
          </Tiles>
        </Animated.ScrollView>
      </Products>
    </>
  );
};
