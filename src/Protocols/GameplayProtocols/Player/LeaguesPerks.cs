/*
 * Declares the perks a player gets by league level, and the call that moves the client to another
 * level. ServerContext holds all the levels with a current index, and each level lists perks of
 * different subclasses.
 */
using Common.DataTypes;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LeaguesPerks;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends just the index, so the receiver has to look the perks up in levels it already has.
        /// </summary>
        void ChangeLeaguePerksLevelIndex(RpcBatch batch, int perksLevelIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeLeaguePerksLevelIndex(int perksLevelIndex);
    }
}

public sealed class ServerContext
{
    public int levelIndex;

    /// <summary>By the index of the league.</summary>
    public required Level[] levels;
}

public abstract class BasePerk;

public sealed class LootBoxCardsPerk : BasePerk
{
    public required Dictionary<CueRarity, int> cardsBonuses;
}

public sealed class AccountProgressPerk : BasePerk
{
    public Multiplier multiplier;
}

public sealed class Level
{
    public required BasePerk[] perks;
}
