using Orvex;

namespace Common.Core.Pve.UI;

/// <summary>Of a buff that can be spent.</summary>
/// <param name="isAvailable">It could do something now.</param>
public abstract record BaseView(bool isAvailable, string buffName, Sprite icon);

public sealed record LockedView(string buffName, Sprite icon) : BaseView(false, buffName, icon);

public sealed record InfiniteView(bool isAvailable, string buffName, Sprite icon) : BaseView(isAvailable, buffName, icon);

public sealed record RegularView(bool isAvailable, string buffName, Sprite icon, int amount, long hardCurrencyPrice, int buyPackCount)
    : BaseView(isAvailable, buffName, icon);

/// <param name="picture">How it is done.</param>
public sealed record LikeAchievementView(string name, string description, int achievementCount, int likesCount, Sprite picture);

/// <param name="targetCount">Balls that are still to be potted.</param>
public sealed record MatchGoalView(Sprite targetIcon, int targetCount);
