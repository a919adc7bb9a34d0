/*
 * Names the commands of the cheat console and describes how each is presented: a caption for its
 * button, a title once it is chosen, and arguments to start from.
 */
namespace Client.Cheats;

/// <summary>
/// Serves as the key under which the console looks up views and reports clicked buttons.
/// </summary>
public enum CommandType
{
    /// <summary>
    /// The members have no explicit numbers, so Logout is 0 and one inserted in the middle shifts
    /// the values of those after it.
    /// </summary>
    Logout, ShowFPS, ForceUnlockClub, UnlockNextClub, SetClubPoints, LoginByNickname, SetSoftCurrency, SetHardCurrency,
    SetCoreParametersBoosterCount, SelectCoreParametersBooster, UnlockCue, SetCueProgress, AddCuePoints, AddSlotLootBox, OpenLootBox, OpenLootBoxAt,
    UnlockAssistant, UnlockReaction, ConsumeAssistantEnergy, AddAssistantPoints, WinMatch, WinPvpMatch, Crash, ApplyGoods, FinishIntroTutorial,
    SetServerTime, ShiftServerTime, ShiftServerTimeByDays, ResetServerTime, AddSeasonTokens, AddAccountProgressExperience, ResetAccountProgress,
    UnlockAllCues, SetGodMode, CreateAveragePlayer, PveSetEpisodesProgress, PveSetWinStreakBonus, PveExtraHitsFreePeriodBoosterAddDuration,
    PveBallRemovalFreePeriodBoosterAddDuration, PveExtraAccuracyFreePeriodBoosterAddDuration, PveEnergyFreePeriodAddDuration,
    PveEpisodeBallsCollectionsUnlockBall, TestRpc, WatchAd, AdMerraDebugger, AddVipBrawlProgress, RefreshVipBrawlStats, AddVipBrawlCrown,
    LeaguePlayerRegister, LeaguePlayerAddProgress,
}

/// <param name="defaultParameters">Stand in the field when the command is chosen.</param>
public sealed record CommandView(string title, string buttonText, string[] defaultParameters);
