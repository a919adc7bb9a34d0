namespace Common.Core.Pool8Match.Participant.CueCharges;

public interface IChargeUpController
{
    /// <param name="exchangeEnabled">Missing soft currency is bought for hard.</param>
    void ChargeUp(bool exchangeEnabled);
}
