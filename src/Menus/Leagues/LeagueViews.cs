using Client.Ui.Views.Goods;
using Client.Ui.Views.Leagues.Perks;
using Common.Ui.Views;
using Orvex;

namespace Client.Ui.Views.Leagues;

public abstract class BaseLeagueMemberView
{
    public ProfileAvatarView avatar;
    public string nickName;
    public bool premiumNickname;
    public LeaguePositionInfoView positionInfoView;
}

/// <summary>A place that nobody has taken yet.</summary>
public class EmptyLeagueMemberView : BaseLeagueMemberView;

public class LeagueCardInfoView
{
    public LeagueInfoView leagueInfoView;
    public LeagueRewardView topReward;
}

public class LeagueDivisionView
{
    public LeagueMembersView leagueMembersView;
    public IDynamicDataProvider<TimeSpan>? timeProvider;

    /// <summary>Null in the top league.</summary>
    public string? upLeagueName;

    /// <summary>Null in the lowest league.</summary>
    public string? downLeagueName;

    /// <summary>With so many points a player moves up whatever the place; null in a league without that rule.</summary>
    public long? pointsToForceUp;

    public LeagueRewardView[] rewardsByPlace;
}

public class LeagueInfoView
{
    public string leagueName;
    public SceneObject leagueBadgeBasePrefab;
    public SceneObject leagueBadgeSpecialPrefab;
    public Gradient leagueHeaderBackgroundGradient;
    public Gradient leagueNameTextGradient;
    public Gradient leagueInfoBackgroundGradient;
    public Color leagueBottomColor;
    public Color leagueBottomTextColor;

    /// <summary>Null for a league without any.</summary>
    public BasePerkView[]? perks;
}

public class LeagueMemberView : BaseLeagueMemberView
{
    public int levelIndex;
    public SceneObject? levelBackgroundPrefab;
    public bool isPlayer;
    public bool needSelection;
    public bool needShield;
}

public class LeagueMembersView
{
    public BaseLeagueMemberView[]? promotionZoneMemberViews;
    public BaseLeagueMemberView[] defaultZoneMemberViews;
    public BaseLeagueMemberView[]? demotionZoneMemberViews;
}

public class LeaguePositionInfoView
{
    /// <summary>From 0.</summary>
    public long placeIndex;

    public long score;
    public LeagueRewardView? reward;
}

public class LeagueRewardView
{
    public BaseGoodView[] goods;
}
