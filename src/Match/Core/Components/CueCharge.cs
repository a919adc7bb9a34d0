/*
 * Tracks a cue's charge on top of a shared context, where a null context means unlimited charge.
 * Changes are written into that context, so other holders of it see them, and each is followed by
 * an event. Callers check isChargeable before reading amounts or calling a command.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.CueCharge;

/// <summary>A cue that isn't chargeable never runs empty; the last four members need one that is.</summary>
public interface IModel
{
    bool isChargeable { get; }
    bool hasCharge { get; }
    bool fullCharge { get; }
    int currentChargeValue { get; }
    int maxChargeValue { get; }
    long softCurrencyPriceAmount { get; }
    bool autoChargeEnabled { get; }
}

public interface IController
{
    void ChargeUp();
    void SetAutoChargeUp(bool isAutoChargeUp);
    void ConsumeCharge();
}

public interface IEvents
{
    event Action? onChargeValueChanged;
    event Action? onAutoChargeUpChanged;
}

/// <param name="context">None for a cue with unlimited charge.</param>
public class Component(CueChargeContext? context) : IModel, IController, IEvents
{
    public event Action? onChargeValueChanged;
    public event Action? onAutoChargeUpChanged;

    public IModel model => this;
    public IController controller => this;
    public IEvents events => this;

    public bool isChargeable => context != null;
    /// <summary>
    /// True without a context; otherwise at least one unit must be left.
    /// </summary>
    public bool hasCharge => context is null or { currentValue: > 0 };
    /// <summary>
    /// With a maximum of 10, only a current value of 10 counts as full.
    /// </summary>
    public bool fullCharge => context == null || context.currentValue == context.maxValue;
    public int currentChargeValue => context!.currentValue;
    public int maxChargeValue => context!.maxValue;
    public long softCurrencyPriceAmount => context!.softCurrencyPriceAmount;
    public bool autoChargeEnabled => context!.autoChargeEnabled;

    public void ChargeUp()
    {
        // Fills to the maximum whatever was left, 3 of 10 becoming 10. No currency is taken here;
        // paying is up to the caller.
        context!.currentValue = context.maxValue;
        onChargeValueChanged?.Invoke();
    }

    public void SetAutoChargeUp(bool isAutoChargeUp)
    {
        // Stores the choice only; no recharge is started here.
        context!.autoChargeEnabled = isAutoChargeUp;
        onAutoChargeUpChanged?.Invoke();
    }

    public void ConsumeCharge()
    {
        // One unit per call, so 3 becomes 2.
        context!.currentValue--;
        onChargeValueChanged?.Invoke();
    }
}
