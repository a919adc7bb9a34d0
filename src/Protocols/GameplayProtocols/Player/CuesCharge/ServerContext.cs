/*
 * Holds cue charges and their configs in two dictionaries that share the cue key. Charge is the
 * changing part. The config is either consumable, with a maximum and a price for each cue level,
 * or unlimited, which is told by type alone.
 */
namespace Common.GameplayProtocols.Player.CuesCharge;

public sealed class ServerContext
{
    public required Dictionary<string, Charge> charges;
    public required Dictionary<string, BaseConfig> chargeConfigs;

    public sealed class Charge
    {
        public int value;
        public bool isAutoChargeUp;
    }

    public abstract class BaseConfig;

    public sealed class ConsumableConfig : BaseConfig
    {
        public int maxCharge;

        /// <summary>By the index of the cue's level.</summary>
        public required long[] chargePrices;
    }

    public sealed class UnlimitedConfig : BaseConfig;
}
