/*
 * Describes mail letters as plain data for the content widgets. A concrete subclass stands for one
 * kind of letter and adds its texts and goods. Both isClaimable and revealsRewards are computed
 * when read, and FillRewards uses them to choose between claim button, claimed mark and reveal.
 */
using Client.Ui.Views.Badges;
using Client.Ui.Views.Goods;
using Orvex;

namespace Client.Ui.Views.Mail.Letters;

public abstract class BaseLetterView
{
    public string key;
    public string localizedTitle;
    public IDynamicDataProvider<TimeSpan>? deleteTime;
    /// <summary>
    /// Null leaves the time on the sheet empty.
    /// </summary>
    public DateTime? receivedUtc;
    public bool isRead;
    public BadgesCount badgesCount;
    public TitleView titleView;

    public virtual bool isClaimable => false;

    /// <summary>Its cards appear one by one.</summary>
    public virtual bool revealsRewards => false;
}

public class GoodAccrualLetterView : BaseLetterView
{
    public string message;
    public BaseGoodView[] goodViews;
    public bool goodConsumed;

    public override bool isClaimable => !goodConsumed;
}

public class InfoMessageLetterView : BaseLetterView
{
    public string message;
}

public class PatchNotesLetterView : BaseLetterView
{
    public string contentTitleLocalizeKey;
    public string contentDescriptionLocalizeKey;
    public BaseGoodView[]? goodViews;
    public bool rewardsConsumed;

    /// <summary>
    /// Null goods make it unclaimable whatever the flag says.
    /// </summary>
    public override bool isClaimable => goodViews != null && !rewardsConsumed;
}

/// <summary>What was left to collect when an event ended.</summary>
public abstract class LeftRewardsLetterView : BaseLetterView
{
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;

    public override bool isClaimable => !rewardsConsumed;
    /// <summary>
    /// Independent of the claim: a letter that was read but not consumed can still be claimed,
    /// without the reveal.
    /// </summary>
    public override bool revealsRewards => !isRead;
}

public class SeasonRewardsLetterView : LeftRewardsLetterView
{
    public string seasonKey;
    public string localizedSeasonTitle;
}

public class TitleView
{
    public Sprite sprite;
    public Color color;
}

public class WinStreakRewardsLetterView : LeftRewardsLetterView
{
    public string winStreakId;
}
