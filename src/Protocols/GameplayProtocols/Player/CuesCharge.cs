/*
 * Defines cue charges and their upkeep. ServerContext keeps changing charge state and fixed charge
 * settings in two dictionaries, both keyed by cue key. The client asks to charge up, consume a
 * charge or switch automatic charging, and the server's messages update the client's copy of the
 * state. Requests also name the place in the interface they came from.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCharge;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeChargeValue(RpcBatch batch, string cueKey, int value);
        /// <summary>
        /// Carries the whole Charge, because the client may have no entry yet for a cue that was
        /// just unlocked.
        /// </summary>
        void UnlockCueCharge(RpcBatch batch, string cueKey, ServerContext.Charge cueChargeContext);
        void ChangeAutoChargeUp(RpcBatch batch, string cueKey, bool isAutoCharge);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeChargeValue(string cueKey, int value);
        void UnlockCueCharge(string cueKey, ServerContext.Charge cueChargeContext);
        void ChangeAutoChargeUp(string cueKey, bool isAutoCharge);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ChargeUp(string cueKey, RechargePlaces rechargePlace);
        /// <summary>
        /// Sends the wanted setting and not a toggle, so repeating the request asks for the same
        /// state.
        /// </summary>
        IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoCharge, RechargePlaces rechargePlace);
        IAsyncOperation ConsumeCharge(string cueKey, RechargePlaces rechargePlace);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ChargeUp(string cueKey, RechargePlaces rechargePlace);
        IEnumerator SetAutoChargeUp(string cueKey, bool isAutoCharge, RechargePlaces rechargePlace);
        IEnumerator ConsumeCharge(string cueKey, RechargePlaces rechargePlace);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, Charge> charges;
    /// <summary>
    /// Look up the config by the same cue key as the charge, then test its type to learn whether
    /// limits and prices apply.
    /// </summary>
    public required Dictionary<string, BaseConfig> chargeConfigs;

    public sealed class Charge
    {
        public int value;
        public bool isAutoChargeUp;
    }

    /// <summary>
    /// Has no members, so a consumer must tell the kinds of config apart by type.
    /// </summary>
    public abstract class BaseConfig;

    public sealed class ConsumableConfig : BaseConfig
    {
        /// <summary>
        /// Upper limit for the charge value of the same cue.
        /// </summary>
        public int maxCharge;

        /// <summary>By the index of the cue's level.</summary>
        public required long[] chargePrices;
    }

    /// <summary>
    /// Empty on purpose of its type: without a limit or prices, there is nothing to store.
    /// </summary>
    public sealed class UnlimitedConfig : BaseConfig;
}

/// <summary>
/// The explicit numbers keep each value stable when members are reordered or inserted. A default
/// value reads as AdvicePopup, since that is 0.
/// </summary>
public enum RechargePlaces
{
    AdvicePopup = 0,
    Equipment = 1,
    Shop = 2,
}
