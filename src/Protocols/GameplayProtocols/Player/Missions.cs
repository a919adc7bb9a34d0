/*
 * Defines the mission protocol between server and client, and the state they exchange. The server
 * pushes changes through IClient: Activate delivers a whole ActiveState, and later calls alter its
 * missions by key. In the other direction IServer takes one request, a swap. ServerContext holds
 * the state, in which each mission is a subclass of BaseClientMission carrying the parameters its
 * kind needs.
 */
using System.Collections;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Missions;

/// <summary>
/// Sender and receiver methods must be changed together: they match one for one, apart from the
/// RpcBatch that the sender takes first. The void returns mean the server gets no answer from these
/// calls.
/// </summary>
public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        void Deactivate(RpcBatch batch);
        /// <summary>
        /// Carries a change rather than a total, so it has to be applied once, on top of the
        /// progress already held.
        /// </summary>
        void ChangeMissionProgress(RpcBatch batch, string missionKey, IRawDelta rawDelta);
        /// <summary>
        /// Carries absolute values, unlike the progress delta: with 1 swap left of 3, it sends 1
        /// and 3.
        /// </summary>
        void RefreshSwaps(RpcBatch batch, int swapsRemaining, int maxSwaps, DateTime refreshSwapsUtc);
        void ConsumeMissionReward(RpcBatch batch, string missionKey);
        /// <summary>
        /// Both keys are needed because the new mission is filed under its own key, while the old
        /// entry has to go.
        /// </summary>
        void SwapMission(RpcBatch batch, string oldMissionKey, string newMissionKey, ServerContext.BaseClientMission newClientMission);
        /// <summary>
        /// The arrays run in parallel, as a mission does not store its key: missionKeys[0] belongs
        /// to missions[0], so length and order must agree.
        /// </summary>
        void AddDailyMissions(RpcBatch batch, string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime nextGenerationUtc);
        /// <summary>
        /// Here the next generation time may be null, as in ActiveState.nextSeasonsMissionsUtc; the
        /// daily one may not.
        /// </summary>
        void AddSeasonMissions(RpcBatch batch, string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime? nextGenerationUtc);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeState);
        void Deactivate();
        void ChangeMissionProgress(string missionKey, IRawDelta rawDelta);
        void RefreshSwaps(int swapsRemaining, int maxSwaps, DateTime refreshSwapsUtc);
        void ConsumeMissionReward(string missionKey);
        void SwapMission(string oldMissionKey, string newMissionKey, ServerContext.BaseClientMission newClientMission);
        void AddDailyMissions(string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime nextGenerationUtc);
        void AddSeasonMissions(string[] missionKeys, ServerContext.BaseClientMission[] missions, DateTime? nextGenerationUtc);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Names only the mission to give up. The operation yields no value, so the replacement
        /// reaches the client through IClient.SwapMission.
        /// </summary>
        IAsyncOperation SwapMission(string missionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SwapMission(string missionKey);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null while missions are not active; IClient.Activate brings a value and Deactivate ends it.
    /// </summary>
    public ActiveState? activeState;

    public sealed class ActiveState
    {
        /// <summary>
        /// The key is the missionKey used in the RPC calls; the mission object does not repeat it.
        /// </summary>
        public required Dictionary<string, BaseClientMission> missions;
        public int swapsRemaining;
        public int maxSwaps;
        public DateTime refreshSwapsUtc;
        public int maxDailyMissionsCount;
        /// <summary>
        /// Null when no time is set for further season missions, so check it before showing a
        /// countdown.
        /// </summary>
        public DateTime? nextSeasonsMissionsUtc;
        public DateTime nextDailyMissionUtc;
        public required UnknownMissions unknownMissions;
    }

    /// <summary>Missions still to come, which are shown as placeholders.</summary>
    public sealed class UnknownMissions
    {
        /// <summary>
        /// Tokens are split into daily, normal and hard, while the mission counts below split
        /// normal and hard by free and pass.
        /// </summary>
        public int dailyMissionTokens;
        public int normalMissionTokens;
        public int hardMissionTokens;
        public int normalFreeMissions;
        public int hardFreeMissions;
        public int normalPassMissions;
        public int hardPassMissions;
    }

    /// <summary>
    /// The kind shows twice, as the subclass and as the type string, so the two must be chosen
    /// together.
    /// </summary>
    public abstract class BaseClientMission
    {
        public bool isPass;
        public int tokens;
        public required string type;
        public MissionPool pool;
        /// <summary>
        /// An interface type, so one field serves missions that measure progress differently;
        /// IRawDelta does the same for changes.
        /// </summary>
        public required IRawGoal rawGoal;
    }

    /// <summary>
    /// Base for missions bound to one club, so its subclasses need no fields of their own.
    /// </summary>
    public abstract class ClubClientMission : BaseClientMission
    {
        public int clubIndex;
    }

    public sealed class CollectCueCardsClientMission : BaseClientMission
    {
        public CueRarity rarity;
    }

    public sealed class CollectAssistantPointsClientMission : BaseClientMission
    {
        public required string assistantKey;
    }

    public sealed class PotBallClientMission : BaseClientMission
    {
        public int ballIndex;
    }

    public sealed class PotBallWithCueClientMission : BaseClientMission
    {
        public required string cueKey;
    }

    public sealed class PlayMatchesWithAssistantClientMission : BaseClientMission
    {
        public required string assistantKey;
    }

    public sealed class WinMatchesInLimitedMovesClientMission : BaseClientMission
    {
        public int movesLimit;
    }

    public sealed class TakeHitWithCueClientMission : BaseClientMission
    {
        public required string cueKey;
    }

    public sealed class TakeTrickShotClientMission : BaseClientMission
    {
        public TrickShot trickShot;
    }

    /// <summary>
    /// The club arrives in the inherited clubIndex, so the client need not work out which one is
    /// the highest unlocked.
    /// </summary>
    public sealed class PotBallsOnMaxUnlockedClubClientMission : ClubClientMission;

    public sealed class PlayMatchesOnMaxUnlockedClubClientMission : ClubClientMission;

    public sealed class WinMatchesOnMaxUnlockedClubClientMission : ClubClientMission;

    public sealed class WinStreakOnMaxUnlockedClubClientMission : ClubClientMission;

    public sealed class TakeHitWithAnyCueOnMaxUnlockedClubClientMission : ClubClientMission;

    public sealed class OpenLootBoxesOnMaxUnlockedClubClientMission : ClubClientMission;

    /// <summary>
    /// From here on the kinds need no parameter beyond the base fields, and the subclass serves
    /// only to tell them apart.
    /// </summary>
    public sealed class PotBallsAtOneMoveClientMission : BaseClientMission;

    public sealed class WinMatchesClientMission : BaseClientMission;

    public sealed class WinMatchesWithoutFallClientMission : BaseClientMission;

    public sealed class WinMatchesWithoutPocketOpponentsBallsClientMission : BaseClientMission;

    public sealed class TakeHitWithAnyCueClientMission : BaseClientMission;

    public sealed class PotBallOnBreakTriangleClientMission : BaseClientMission;

    public sealed class TakeDenialClientMission : BaseClientMission;

    public sealed class CollectSoftClientMission : BaseClientMission;

    public sealed class CollectAnyCueCardsClientMission : BaseClientMission;

    public sealed class UpgradeAnyCueClientMission : BaseClientMission;

    public sealed class OpenLootBoxesClientMission : BaseClientMission;

    public sealed class WinStreakEventPlayMatchesClientMission : BaseClientMission;

    public sealed class WinStreakEventCompletedClientMission : BaseClientMission;

    public sealed class SpendHardClientMission : BaseClientMission;

    public sealed class RefillAssistantEnergyClientMission : BaseClientMission;

    public sealed class CollectHardClientMission : BaseClientMission;

    public sealed class CollectExperienceClientMission : BaseClientMission;

    public sealed class CollectClubPointsClientMission : BaseClientMission;

    public sealed class SpinWheelClientMission : BaseClientMission;

    public sealed class CollectBullsEyeRewardClientMission : BaseClientMission;
}
