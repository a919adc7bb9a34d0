using Common.Core.Components.DataTypes;

namespace Common.Rnd.Core.Components.CueCharge;

/// <summary>All other members need a cue that is chargeable.</summary>
public interface IModel
{
    bool isChargeable { get; }
    bool hasCharge { get; }
    int currentChargeValue { get; }
    int maxChargeValue { get; }
    long softCurrencyPriceAmount { get; }
    bool autoChargeEnabled { get; }
}

public interface IController
{
    /// <param name="exchangeEnabled">Missing soft currency may be bought for hard.</param>
    void ChargeUp(bool exchangeEnabled);
    void SetAutoChargeUp(bool isAutoChargeUp);
}

/// <summary>The charge of a single cue, without a purse. The game doesn't use it: in the match against the bot each participant keeps and pays its own.</summary>
public sealed class Component(CueChargeContext? context)
    : global::Common.Core.Components.CueCharge.Component(context), IModel, IController
{
    public new IModel model => this;
    public new IController controller => this;

    public void ChargeUp(bool exchangeEnabled) => ChargeUp();
}
