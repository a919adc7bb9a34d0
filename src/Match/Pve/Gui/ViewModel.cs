using Art.Table;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.DataTypes;
using Common.Localization;
using Orvex;

namespace Common.Core.Pve.Scenarios;

/// <summary>The state of a level as its screen and dialogs show it.</summary>
public sealed class ViewModel(PveMatch match)
{
    private readonly MatchContext _context = match.context;
    private readonly ComponentsContainer _components = match.components;

    public Sprite GetPocketBuffSprite(BuffType type) => _context.buffsViewConfig.GetPocketBuffViewConfig(type)!.sprite;

    public Dictionary<BuffType, BaseView> GetAvailableViews()
        => _components.spendableBuffs.spendableBuffTypes.ToDictionary(type => type, GetSpendableBuffView);

    public BaseView GetSpendableBuffView(BuffType type)
    {
        var config = _context.buffsViewConfig.GetSpendableBuffViewConfig(type)!;
        var (name, isAvailable) = (Texts.Get(config.nameLocalizationKey), match.buffAppliers.IsBuffUseAvailable(type));
        return _components.spendableBuffs[type] switch
        {
            MatchContext.RegularSpendableBuff buff
                => new RegularView(isAvailable, name, config.icon, buff.currentAmount, buff.buyer.hardCurrencyPrice, buff.buyer.amount),
            MatchContext.InfiniteSpendableBuff => new InfiniteView(isAvailable, name, config.icon),
            _ => new LockedView(name, config.icon),
        };
    }

    public MatchGoalView[] GetMatchGoalViews() => [.. _components.matchGoals.goals.Select(GetMatchGoalView)];

    public MatchGoalView GetMatchGoalView(Goal goal)
        => new(goal.ballTargetKey is { } key ? match.balls.GetView(key).icon : _context.matchGoalsViewConfig.potXBallsGoalIcon, goal.remainCount);

    public int GetTotalLikes() => _components.matchLikes.GetTotalLikesReceivedInMatchCount();

    /// <summary>Some combos lead the list whether they have happened or not.</summary>
    public LikeAchievementView[] GetLikeAchievementViews()
    {
        var reached = _components.matchLikes.GetAchievements();
        var leading = _context.likeAchievementsViewConfig.alwaysDisplayedHitCombo.Select(
            combo => reached.OfType<LikesAchievementHitCombo>().FirstOrDefault(achievement => achievement.hitCombo == combo) ?? new(0, 0, combo));
        return [.. leading.Union(reached).Select(GetAchievementView)];
    }

    private LikeAchievementView GetAchievementView(LikesAchievementBase achievement)
    {
        var config = _context.likeAchievementsViewConfig;
        if (achievement is LikesAchievementStreak streak)
        {
            var texts = config.likeAchievementStreakViewConfig;
            return View(Texts.Get(texts.nameLocalizationKey, streak.xInRow), texts.descriptionLocalizationKey, FineShot.streak);
        }
        var combo = config.likeAchievementHitComboViewConfigs.First(combo => combo.hitCombo == ((LikesAchievementHitCombo)achievement).hitCombo);
        return View(Texts.Get(combo.nameLocalizationKey), combo.descriptionLocalizationKey, GetPicture(combo.hitCombo));

        LikeAchievementView View(string name, string descriptionKey, FineShot picture)
            => new(name, Texts.Get(descriptionKey), achievement.reachedCount, achievement.totalLikesCount, picture.ToSprite());
    }

    private static FineShot GetPicture(HitCombo combo) => combo switch
    {
        HitCombo.KissShot => FineShot.kiss,
        HitCombo.KickShot => FineShot.kick,
        HitCombo.CaromShot => FineShot.carom,
        HitCombo.BankShot => FineShot.bank,
        HitCombo.DoublePot => FineShot.two,
        HitCombo.TriplePot => FineShot.three,
        HitCombo.QuadroPot => FineShot.four,
        _ => FineShot.five,
    };
}
