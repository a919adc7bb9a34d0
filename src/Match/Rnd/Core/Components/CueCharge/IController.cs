namespace Common.Rnd.Core.Components.CueCharge;

public interface IController
{
    /// <param name="exchangeEnabled">Missing soft currency may be bought for hard.</param>
    void ChargeUp(bool exchangeEnabled);
    void SetAutoChargeUp(bool isAutoChargeUp);
}
