using Client.Ui.Views.Badges;
using Client.Ui.Views.Goods;
using Orvex;

namespace Client.Ui.Views.Mail.Letters;

public abstract class BaseLetterView
{
    public string key;
    public string localizedTitle;
    public IDynamicDataProvider<TimeSpan> deleteTime;
    public DateTime? receivedUtc;
    public bool isRead;
    public BadgesCount badgesCount;
    public TitleView titleView;
}

public class GoodAccrualLetterView : BaseLetterView
{
    public string message;
    public BaseGoodView[] goodViews;
    public bool goodConsumed;
}

public class InfoMessageLetterView : BaseLetterView
{
    public string message;
}

public class PatchNotesLetterView : BaseLetterView
{
    public string contentTitleLocalizeKey;
    public string contentDescriptionLocalizeKey;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}

public class SeasonRewardsLetterView : BaseLetterView
{
    public string seasonKey;
    public string localizedSeasonTitle;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}

public class TitleView
{
    public Sprite sprite;
    public Color color;
}

public class WinStreakRewardsLetterView : BaseLetterView
{
    public string winStreakId;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}
