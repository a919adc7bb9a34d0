using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Offers.OneTimeOffers;

public class TimeOfferItemView
{
    public BaseGoodView[] goodViews;
    public GoodsInfo goodsInfo;

    public class GoodsInfo
    {
        public string goodsInfoTitleLocalizationKey;
        public string goodsInfoRulesTitleLocalizationKey;
        public string goodsInfoRulesDescriptionLocalizationKey;
        public string goodsInfoDescriptionLocalizationKey;
    }
}
