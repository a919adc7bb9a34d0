using Client.Ui.Views.AccountProgress;
using Client.Ui.Views.Goods;
using Client.ViewModels.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace Client.ViewModels.AccountProgress;

/// <summary>The player's level as a bar, and its way through a gain of experience.</summary>
public sealed class ViewModel(Player.AccountProgress.IModel accountProgressModel)
{
    public AccountProgressView GetCurrentProgressView() => GetProgressView(accountProgressModel.levelIndex, accountProgressModel.experience);

    public AccountProgressGoodView GetView(AccountProgressClientGood good) => new() { experienceToAdd = good.experienceToAdd };

    public AccountProgressAppliedGoodView GetAppliedGoodView(AccountProgressAppliedGood good)
    {
        var levels = Enumerable.Range(good.oldLevelIndex, good.levelUpCount + 1).ToArray();
        return new AccountProgressAppliedGoodView
        {
            appliedGood = good,
            oldProgressView = GetProgressView(good.oldLevelIndex, good.oldExperience),
            newProgressPerLevelViews = levels.ToDictionary(
                level => level,
                level => GetProgressView(level, level == good.levelIndex ? good.experience : accountProgressModel.GetExperienceToUnlock(level + 1))),
            levelUpRewards = levels[1..].ToDictionary(level => level, level => HardCurrencyViewModel.GetView(good.levelUpRewards[level]))
        };
    }

    /// <summary>For a match that brought no experience.</summary>
    public AccountProgressAppliedGoodView GetEmptyAppliedGoodView()
    {
        var now = GetCurrentProgressView();
        return new AccountProgressAppliedGoodView
        {
            appliedGood = new AccountProgressAppliedGood
            {
                oldLevelIndex = now.levelIndex, levelIndex = now.levelIndex, oldExperience = now.experience,
                experience = now.experience, levelUpRewards = [], modifiers = []
            },
            oldProgressView = now,
            newProgressPerLevelViews = [],
            levelUpRewards = []
        };
    }

    public bool IsMaxLevel(int levelIndex) => levelIndex == accountProgressModel.maxLevelIndex;

    public AccountProgressView GetProgressView(int levelIndex, long experience) => new()
    {
        levelIndex = levelIndex,
        experience = experience,
        minExperience = accountProgressModel.GetExperienceToUnlock(levelIndex),
        maxExperience = accountProgressModel.GetExperienceToUnlock(levelIndex + 1),
        maxLevelReached = IsMaxLevel(levelIndex)
    };
}
