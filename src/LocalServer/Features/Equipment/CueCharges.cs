/*
 * Tracks the charges left in each owned cue and sells refills for soft currency. The state is
 * keyed by cue: the starting cue gets its entry in Create, the others when Cues calls Unlock. Uses
 * and refills go through Change, which stores a difference and pushes the same one to the client.
 * Maximum and price come from the configuration, the price also from the cue's level in Cues.
 */
using Common.GameplayConfigs.Player.Cues;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.CuesCharge;

namespace LocalServer.Features;

/// <summary>How many shots are left in each of the player's cues.</summary>
public sealed class CueCharges(ConfigModel config) : Feature<Dictionary<string, ServerContext.Charge>>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    /// <summary>
    /// Charges cover the cues held in state, whereas chargeConfigs covers every cue that has a
    /// charge configuration.
    /// </summary>
    public override void Fill(Snapshot snapshot) => snapshot.cueCharges = new()
    {
        charges = state,
        chargeConfigs = config.charge.cuesCharges.Keys.ToDictionary(key => key, ServerContext.BaseConfig (key) => IsConsumable(key)
            ? new ServerContext.ConsumableConfig { maxCharge = GetMaxCharge(key), chargePrices = config.charge.GetChargePricesByLevels(key) }
            : new ServerContext.UnlimitedConfig())
    };

    public bool IsConsumable(string cueKey) => config.charge.IsConsumableCharge(cueKey);

    /// <summary>0 for a cue that never runs out.</summary>
    public int GetMaxCharge(string cueKey) => IsConsumable(cueKey) ? config.charge.GetCueMaxCharge(cueKey) : 0;

    public long GetPrice(string cueKey) => config.charge.GetChargePrice(cueKey, Get<Cues>().GetLevelIndex(cueKey));

    /// <summary>A shot takes a charge, if one is left.</summary>
    public bool TryUse(string cueKey)
    {
        // An unlimited cue is created with a value of 0, so it gives false here too; IsConsumable
        // tells the two cases apart.
        if (state[cueKey].value == 0)
            return false;
        Change(cueKey, -1);
        return true;
    }

    /// <summary>The whole price fills the cue, however much was left in it.</summary>
    public bool TryRefill(string cueKey, bool exchangeForbidden)
    {
        // Ownership is tested first because a cue without an entry would throw on the lookup. An
        // unlimited cue compares 0 with 0 and counts as full, so it is never charged for.
        if (!Get<Cues>().Owns(cueKey) || state[cueKey].value >= GetMaxCharge(cueKey))
            return false;
        var price = new SoftCurrencyPriceConfig(GetPrice(cueKey), exchangeForbidden);
        if (!Get<Economy>().CanPay(price))
            return false;
        Get<Economy>().Charge(price);
        // Sends only what was missing: at 20 of 50 the delta is 30.
        Change(cueKey, GetMaxCharge(cueKey) - state[cueKey].value);
        return true;
    }

    public void Refill(string cueKey, bool exchangeForbidden) => Require(TryRefill(cueKey, exchangeForbidden), "The cue is full, or the price too high");

    public void ChargeUp(string cueKey, RechargePlaces rechargePlace) => Refill(cueKey, exchangeForbidden: false);

    public void SetAutoChargeUp(string cueKey, bool isAutoCharge, RechargePlaces rechargePlace)
    {
        Require(Get<Cues>().Owns(cueKey));
        state[cueKey].isAutoChargeUp = isAutoCharge;
    }

    /// <summary>For a switch made in a match, of which the player's module knows nothing yet.</summary>
    public void ChangeAutoChargeUp(string cueKey, bool isAutoCharge)
    {
        state[cueKey].isAutoChargeUp = isAutoCharge;
        client.ChangeAutoChargeUp(cueKey, isAutoCharge);
    }

    public void ConsumeCharge(string cueKey, RechargePlaces rechargePlace) => throw new Wire.RequestRefusedException("Only a match uses charges up");

    /// <summary>
    /// Stores the full charge and sends that same object. It overwrites an existing entry, so it is
    /// meant for a cue that is only now being unlocked.
    /// </summary>
    internal void Unlock(string cueKey) => client.UnlockCueCharge(cueKey, state[cueKey] = CreateFull(cueKey));

    protected override Dictionary<string, ServerContext.Charge> Create() => new() { [Get<Cues>().startingCueKey] = CreateFull(Get<Cues>().startingCueKey) };

    private ServerContext.Charge CreateFull(string cueKey) => new() { value = GetMaxCharge(cueKey), isAutoChargeUp = config.charge.isAutoChargeUpByDefault };

    private void Change(string cueKey, int delta)
    {
        state[cueKey].value += delta;
        client.ChangeChargeValue(cueKey, delta);
    }
}
