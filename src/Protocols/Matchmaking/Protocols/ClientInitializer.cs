/*
 * Brings a client into a match with one call that carries the whole starting state. The server
 * sends Initialize and can wait on its operation, and the client fills every feature from the
 * nested contexts. Later changes have to build on this snapshot, so a feature left out here would
 * start without data.
 */
using Common.Matchmaking.Protocols.Configs;
using Common.Matchmaking.Protocols.GameState;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.ClientInitializer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Initialize(ServerContext initialServerContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Returns void rather than a coroutine, so the receiver cannot spread its work over
        /// several steps.
        /// </summary>
        void Initialize(ServerContext initialServerContext);
    }
}

/// <summary>All that a client needs to join the match, also one that comes back in the middle of a turn.</summary>
public sealed class ServerContext
{
    public int inMatchIndex;
    public float ballRadius;
    public required PhysicsConfig physicsConfig;
    public required TableConfig tableConfig;
    public required RulesConfig rulesConfig;
    public required GameStateContext gameState;
    /// <summary>
    /// Each feature names its snapshot ServerContext, so the namespace prefix is needed; the bare
    /// name would mean this class.
    /// </summary>
    public required CoreParametersBooster.ServerContext coreParametersBooster;
    public required CueCharge.ServerContext cueCharge;
    public required SoftCurrency.ServerContext softCurrency;
    public required HardCurrency.ServerContext hardCurrency;
    public required CurrencyExchange.ServerContext currencyExchange;
    /// <summary>
    /// Required as a wrapper, though the assistant inside it may be null.
    /// </summary>
    public required Assistant.ServerContext assistant;
    public required Reactions.ServerContext reactions;
    public required Nickname.ServerContext nickname;
    public required Avatar.ServerContext avatar;
    public required AccountProgress.ServerContext accountProgress;
    public required Cue.ServerContext cue;
    public required CueCollectionRank.ServerContext cueCollectionRank;
    public required League.ServerContext league;
    public required Clubs.ServerContext clubs;
    public required OpponentProfile.ServerContext opponentProfile;
    public required InputIndexesHolder.ServerContext inputIndexesHolder;
    /// <summary>
    /// The input holders let a client that rejoins pick up a gesture in progress; here the inner
    /// context is null if there is none.
    /// </summary>
    public required BallDragInputHolder.ServerContext ballDragInputHolder;
    public required CueRotateInputHolder.ServerContext cueRotateInputHolder;
    public required CuePullInputHolder.ServerContext cuePullInputHolder;
    public required SpinPositionInputHolder.ServerContext spinPositionInputHolder;
    public required OpponentConnectionState.ServerContext opponentConnectionState;
    public required VipBrawl.ServerContext vipBrawl;
    public required WinStreak.ServerContext winStreak;
    public bool isPlayAssistEnabled;
    public bool isFirstMatch;
    public required int[] ballIds;
}

/// <summary>
/// Places the client in the course of the match, with the flags for a started game and a
/// reconnection beside the state to resume from.
/// </summary>
public sealed class GameStateContext
{
    public bool gameBegun;
    public bool isReconnecting;
    public DateTime initialTurnTimeStart;
    public required NewMatchState newMatchState;
}
