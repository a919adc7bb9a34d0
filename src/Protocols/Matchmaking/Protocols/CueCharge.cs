/*
 * Covers the cue's charge: its current state, the calls that refill it or set automatic charging,
 * and the soft exceptions for requests that would change nothing. Both calls yield a
 * TransactionId, the same type that commands carry.
 */
using System.Collections;
using Common.Matchmaking.Protocols.Common;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CueCharge;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<TransactionId> Refill();
        IAsyncOperation<TransactionId> SetAutoChargeEnabled(bool value);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The handler answers through result, since its return value only drives the steps.
        /// </summary>
        IEnumerator Refill(RpcResult<TransactionId> result);
        IEnumerator SetAutoChargeEnabled(RpcResult<TransactionId> result, bool value);
    }
}

public sealed class ServerContext
{
    /// <summary>None for a cue that never runs out.</summary>
    public ChargeInfo? chargeInfo;
}

public sealed class ChargeInfo
{
    public int currentValue;
    public int maxValue;
    public long softCurrencyPriceAmount;
    public bool autoChargeEnabled;
}

/// <summary>
/// Stands for a request to set automatic charging to the value it already has.
/// </summary>
public sealed class AutoRechargeAlreadyInTargetStateSoftProtocolException : SoftProtocolException;

public sealed class CueChargeAlreadyFullSoftProtocolException : SoftProtocolException;
