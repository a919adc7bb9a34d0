using Common.Core.Components.DataTypes;

namespace Common.Rnd.Core.Components.CueCharge;

/// <summary>The cue charge of the match against the bot, where a participant pays for it itself.</summary>
public sealed class Component(CueChargeContext? context)
    : global::Common.Core.Components.CueCharge.Component(context), IModel, IController
{
    public new IModel model => this;
    public new IController controller => this;

    public void ChargeUp(bool exchangeEnabled) => ChargeUp();
}
