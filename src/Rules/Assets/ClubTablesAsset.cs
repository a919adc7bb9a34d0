using Core.Configs.TableDifficulty;

namespace Common.Core.Configuration.Assets;

/// <summary>How the tables of the clubs differ, against a bot and live alike.</summary>
public static class ClubTablesAsset
{
    private const int EasyClubsCount = 2;
    private const float FirstTarget = 5;
    private const float TargetStep = 0.5f;

    /// <summary>For beginners: help with aiming, opponents without tricks, and no match lost by an early 8-ball.</summary>
    public static bool IsEasy(int clubIndex) => clubIndex < EasyClubsCount;

    public static TableDifficulty GetDifficulty(int clubIndex) => CreateDifficulty(FirstTarget + clubIndex * TargetStep);

    private static TableDifficulty CreateDifficulty(float target) => new()
    {
        targetCueForceValue = target,
        targetCueAccuracyValue = target,
        targetCueBounceValue = target,
        targetCueSpinValue = target,
    };
}
