using Client.Ui.Views.Goods;

namespace Client.Ui.Views.FirstIapGift;

public class FirstIapGiftInfoView
{
    public string infoTitleKey;
    public string infoGoodsTitleKey;
    public string infoRulesTitleKey;
    public string infoRulesKey;
    public BaseGoodView reward;
}

public class FirstIapGiftView
{
    public bool isReached;
    public bool needBackButton;
}
