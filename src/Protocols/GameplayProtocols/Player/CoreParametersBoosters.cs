/*
 * Defines booster state and the messages around it. ServerContext maps booster keys to their
 * count, rarity and buffs; each buff has a level and a list of effects, and that level selects a
 * number in each core parameter effect. The client is told about count changes and unlocks, and
 * the server is told when a booster was watched. Messages refer to boosters by key, so the keys
 * must match those of the dictionary.
 */
using System.Collections;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Passes a difference, not a total: a count of 5 with a delta of -2 becomes 3. Applying
        /// the same message twice would therefore give a wrong count.
        /// </summary>
        void ChangeCount(RpcBatch batch, string boosterKey, int delta);
        void UnlockBooster(RpcBatch batch, string boosterKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeCount(string boosterKey, int delta);
        void UnlockBooster(string boosterKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The state stores the opposite flag, so a watched booster is one whose unwatched field is
        /// false.
        /// </summary>
        IAsyncOperation SetWatched(string boosterKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string boosterKey);
    }
}

public sealed class ServerContext
{
    /// <summary>Locked ones too.</summary>
    public required Dictionary<string, BoosterServerContext> boosters;
}

public abstract class BaseEffect
{
    public required string effectKey;
}

/// <summary>
/// Shares the level table among the concrete effects, which add no data; the concrete type alone
/// tells which parameter the numbers apply to.
/// </summary>
public abstract class BaseCoreParameterEffect : BaseEffect
{
    /// <summary>By the level of the buff.</summary>
    public required float[] levelValues;
}

public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

public sealed class SpinEffect : BaseCoreParameterEffect;

public sealed class BounceEffect : BaseCoreParameterEffect;

public sealed class AccuracyEffect : BaseCoreParameterEffect;

public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

public sealed class BouncePredictEffect : BaseCoreParameterEffect;

public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;

public sealed class BoosterServerContext
{
    public int count;
    /// <summary>
    /// Defaults to false, so a new booster must be marked explicitly to show as unwatched.
    /// </summary>
    public bool unwatched;
    public BoosterRarity rarity;
    public required Buff[] buffs;
}

public sealed class Buff
{
    public required string buffKey;
    /// <summary>
    /// Zero-based position in the levelValues of this buff's effects: level index 2 reads the third
    /// value, so those arrays need at least three entries.
    /// </summary>
    public int levelIndex;
    public required BaseEffect[] effects;
}
