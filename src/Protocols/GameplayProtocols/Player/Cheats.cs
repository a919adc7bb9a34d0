/*
 * Defines commands that change a player's state directly, for currencies, loot boxes, clubs, cues,
 * assistants, server time, solo episodes, events and leagues. The client side calls ISender and
 * waits on the returned operation, while the receiver runs the twin method as a coroutine. Only
 * the two loot box openings yield a value, which the receiver hands over through RpcResult.
 * ServerContext tells the client whether commands are allowed and which keys it can offer, and
 * CommandExecutionFailedException gives a failed command a type of its own.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Cheats;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes the amount to set, not a change to it, so the current balance need not be known.
        /// </summary>
        IAsyncOperation SetSoftCurrencyAmount(long amount);
        IAsyncOperation SetHardCurrencyAmount(long amount);
        IAsyncOperation AddSlotLootBox(string lootBoxKey, int clubIndex);
        /// <summary>
        /// Differs from OpenLootBox by its club index; both return the opened good, so the caller
        /// can show what was inside.
        /// </summary>
        IAsyncOperation<LootBoxAppliedGood> OpenLootBoxAt(string lootBoxKey, int clubIndex);
        IAsyncOperation<LootBoxAppliedGood> OpenLootBox(string lootBoxKey);
        IAsyncOperation FinishIntroTutorial();
        IAsyncOperation UnlockAssistant(string assistantKey);
        IAsyncOperation AddAssistantPoints(string assistantKey, int pointsCount);
        IAsyncOperation ConsumeAssistantEnergy(string assistantKey);
        IAsyncOperation UnlockReaction(string reactionKey);
        IAsyncOperation SetServerTime(DateTime dateTime);
        /// <summary>
        /// Shares its parameter type with SetServerTimeOffset, so the compiler cannot catch a
        /// mix-up. By their names, with an offset of one hour in force, shifting by one hour gives
        /// two, while setting one hour leaves one.
        /// </summary>
        IAsyncOperation ShiftServerTime(TimeSpan timeOffset);
        IAsyncOperation SetServerTimeOffset(TimeSpan timeOffset);
        IAsyncOperation AddSeasonTokens(int count);
        IAsyncOperation AddAccountProgressExperience(long experienceToAdd);
        IAsyncOperation ResetAccountProgress();
        IAsyncOperation SetAveragePlayer();
        IAsyncOperation SetGodMod();
        IAsyncOperation UnlockNextClub();
        /// <summary>
        /// Takes the index of a club, where UnlockNextClub leaves the choice to the receiver.
        /// </summary>
        IAsyncOperation ForceUnlockClub(int clubIndex);
        IAsyncOperation SetClubPoints(int clubIndex, int points);
        IAsyncOperation UnlockCue(string cueKey);
        IAsyncOperation UnlockAllCues();
        IAsyncOperation AddCuePoints(string cueKey, int pointsCount);
        /// <summary>
        /// Takes the index of a level, not a number of points as AddCuePoints does.
        /// </summary>
        IAsyncOperation SetCueProgress(string cueKey, int levelIndex);
        IAsyncOperation SetCoreParametersBoosterCount(string coreParametersBoosterKey, int count);
        IAsyncOperation SelectCoreParametersBooster(string boosterKey);
        /// <summary>
        /// The level travels as raw text, so the receiver has to parse it and deal with text that
        /// does not parse.
        /// </summary>
        IAsyncOperation PveSetEpisodesProgress(string rawEpisodeLevel);
        IAsyncOperation PveSetWinStreakBonus(int streak);
        /// <summary>
        /// Adds to a free period instead of setting its end, and says nothing of tickets, which are
        /// separate state.
        /// </summary>
        IAsyncOperation PveExtraHitsFreePeriodBoosterAddDuration(TimeSpan duration);
        IAsyncOperation PveBallRemovalFreePeriodBoosterAddDuration(TimeSpan duration);
        IAsyncOperation PveExtraAccuracyFreePeriodBoosterAddDuration(TimeSpan duration);
        IAsyncOperation PveEnergyFreePeriodAddDuration(TimeSpan duration);
        IAsyncOperation PveEpisodeBallsCollectionsUnlockBall(string ballKey);
        IAsyncOperation ExecuteTestRpc(TimeSpan executionTime);
        IAsyncOperation AddVipBrawlProgress(string eventKey, int points);
        /// <summary>
        /// Completion carries no figures: the operation has no result type, so the stats have to
        /// reach the caller some other way.
        /// </summary>
        IAsyncOperation RequestVipBrawlStats(string eventKey, int count);
        /// <summary>
        /// Both arguments are strings, so swapping event and crown still compiles; keep the order
        /// the same in sender and receiver.
        /// </summary>
        IAsyncOperation AddVipBrawlCrown(string eventKey, string crownKey);
        IAsyncOperation LeaguesRegisterPlayer(string scheduleKey);
        /// <summary>
        /// A signed 64-bit difference, unlike the int used for event points and club points.
        /// </summary>
        IAsyncOperation LeaguesAddPlayerProgress(string scheduleKey, long pointsDelta);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetSoftCurrencyAmount(long amount);
        IEnumerator SetHardCurrencyAmount(long amount);
        IEnumerator AddSlotLootBox(string lootBoxKey, int clubIndex);
        /// <summary>
        /// The result holder comes first, then the sender's parameters in their own order. The
        /// value has to go through it, as an iterator cannot return one.
        /// </summary>
        IEnumerator OpenLootBoxAt(RpcResult<LootBoxAppliedGood> result, string lootBoxKey, int clubIndex);
        IEnumerator OpenLootBox(RpcResult<LootBoxAppliedGood> result, string lootBoxKey);
        IEnumerator FinishIntroTutorial();
        IEnumerator UnlockAssistant(string assistantKey);
        IEnumerator AddAssistantPoints(string assistantKey, int pointsCount);
        IEnumerator ConsumeAssistantEnergy(string assistantKey);
        IEnumerator UnlockReaction(string reactionKey);
        IEnumerator SetServerTime(DateTime dateTime);
        IEnumerator ShiftServerTime(TimeSpan timeOffset);
        IEnumerator SetServerTimeOffset(TimeSpan timeOffset);
        IEnumerator AddSeasonTokens(int count);
        IEnumerator AddAccountProgressExperience(long experienceToAdd);
        IEnumerator ResetAccountProgress();
        IEnumerator SetAveragePlayer();
        IEnumerator SetGodMod();
        IEnumerator UnlockNextClub();
        IEnumerator ForceUnlockClub(int clubIndex);
        IEnumerator SetClubPoints(int clubIndex, int points);
        IEnumerator UnlockCue(string cueKey);
        IEnumerator UnlockAllCues();
        IEnumerator AddCuePoints(string cueKey, int pointsCount);
        IEnumerator SetCueProgress(string cueKey, int levelIndex);
        IEnumerator SetCoreParametersBoosterCount(string coreParametersBoosterKey, int count);
        IEnumerator SelectCoreParametersBooster(string boosterKey);
        IEnumerator PveSetEpisodesProgress(string rawEpisodeLevel);
        IEnumerator PveSetWinStreakBonus(int streak);
        IEnumerator PveExtraHitsFreePeriodBoosterAddDuration(TimeSpan duration);
        IEnumerator PveBallRemovalFreePeriodBoosterAddDuration(TimeSpan duration);
        IEnumerator PveExtraAccuracyFreePeriodBoosterAddDuration(TimeSpan duration);
        IEnumerator PveEnergyFreePeriodAddDuration(TimeSpan duration);
        IEnumerator PveEpisodeBallsCollectionsUnlockBall(string ballKey);
        IEnumerator ExecuteTestRpc(TimeSpan executionTime);
        IEnumerator AddVipBrawlProgress(string eventKey, int points);
        IEnumerator RequestVipBrawlStats(string eventKey, int count);
        IEnumerator AddVipBrawlCrown(string eventKey, string crownKey);
        IEnumerator LeaguesRegisterPlayer(string scheduleKey);
        IEnumerator LeaguesAddPlayerProgress(string scheduleKey, long pointsDelta);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// False unless it is set, so a context built without it leaves commands disallowed.
    /// </summary>
    public bool areAllowed;
    /// <summary>
    /// Required even when commands are not allowed; pass an empty array when there is nothing to
    /// offer.
    /// </summary>
    public required string[] slotRewardPresetKeys;
    public required string[] lootBoxKeys;
}

/// <summary>
/// Adds no data to its base, only a type that a catch clause can single out.
/// </summary>
public sealed class CommandExecutionFailedException(string message) : SoftProtocolException(message);
