using Art.Icons;
using Client.Ui.Seasons;
using Orvex;

namespace Client.ViewConfigs;

public sealed record SeasonView(string seasonKey, string localizedKeySeason, SeasonLook look, string cueKey = "CarouselCue");

/// <summary>Every season that the server can name.</summary>
public sealed class SeasonsConfig
{
    private readonly SeasonView[] _seasonsViewsMap =
    [
        new("market", "SeasonMarket", SeasonLook.market),
        new("frost", "SeasonFrost", SeasonLook.frost),
        new("garden", "SeasonGarden", SeasonLook.garden),
        new("harbour", "SeasonHarbour", SeasonLook.harbour)
    ];

    public SeasonView GetSeasonView(string seasonKey) => _seasonsViewsMap.First(view => view.seasonKey == seasonKey);
}

public sealed record MissionConfig(string localizationKey, Sprite icon);

/// <summary>The text of a type of mission has the key "Mission" and the type.</summary>
public sealed class MissionsConfig
{
    private readonly Dictionary<string, string[]> _typesByIcon = new()
    {
        ["trophy"] = ["WinMatches", "WinMatchesOnMaxUnlockedClub", "CollectClubPoints"],
        ["crown"] = ["WinMatchesWithoutFall", "WinMatchesWithoutPocketOpponentsBalls", "TakeDenial"],
        ["clock"] = ["WinMatchesInLimitedMoves"],
        ["energy"] = ["WinStreakOnMaxUnlockedClub", "WinStreakEventPlayMatches", "WinStreakEventCompleted"],
        ["balls"] = ["PlayMatchesOnMaxUnlockedClub", "PotBall", "PotBallWithCue", "PotBallsOnMaxUnlockedClub", "PotBallsAtOneMove"],
        ["buff break"] = ["PotBallOnBreakTriangle"],
        ["bounce"] = ["TakeTrickShot"],
        ["cue"] = ["TakeHitWithAnyCue", "TakeHitWithAnyCueOnMaxUnlockedClub", "TakeHitWithCue"],
        ["equipment"] = ["UpgradeAnyCue"],
        ["friends"] = ["PlayMatchesWithAssistant", "CollectAssistantPoints"],
        ["token energy"] = ["RefillAssistantEnergy"],
        ["coins 2"] = ["CollectSoft"],
        ["gem"] = ["CollectHard", "SpendHard"],
        ["experience"] = ["CollectExperience"],
        ["cards common"] = ["CollectAnyCueCards"],
        ["cards rare"] = ["CollectCueCards"],
        ["chest"] = ["OpenLootBoxes", "OpenLootBoxesOnMaxUnlockedClub"],
        ["wheel"] = ["SpinWheel"],
        ["token bullseye free"] = ["CollectBullsEyeReward"]
    };

    public MissionConfig Find(string missionType) => _typesByIcon.Keys.FirstOrDefault(icon => _typesByIcon[icon].Contains(missionType)) is { } found
        ? new($"Mission{missionType}", Icons.Sprite(found))
        : throw new Exception("Failed to find MissionSetup") { Data = { ["MissionType"] = missionType } };
}
