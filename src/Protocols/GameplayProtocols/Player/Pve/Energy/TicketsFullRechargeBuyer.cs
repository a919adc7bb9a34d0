/*
 * Sells a full energy refill for hard currency. The client reads the price from the context and
 * calls Buy, which names neither price nor amount.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Buy();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy();
    }
}

public sealed class ServerContext
{
    public required Offer fullRechargeOffer;

    public sealed class Offer
    {
        public required HardCurrencyClientPrice price;
    }
}

/// <summary>
/// Separates a refill refused on full energy from other failures by type.
/// </summary>
public sealed class EnergyIsFullException() : Exception("Cant buy full recharge - amount is full");
