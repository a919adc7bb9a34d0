/*
 * Decides whether a shot uses up a cue charge, and passes the spending on to the cue charges.
 */
namespace Common.Core.Pool8Match.Participant.HitApplier;

public interface IHitController
{
    void Hit();

    void SetHitFreeOfCharge(bool value);
}

/// <summary>A shot costs a charge. An empty cue still strikes.</summary>
public sealed class ParticipantComponent(
    CueCharges.IModel cueChargesModel, CueCharges.IConsumeChargeController consumeChargeController) : IHitController
{
    /// <summary>
    /// Stays as set until the next SetHitFreeOfCharge; a hit doesn't reset it.
    /// </summary>
    private bool _isFreeOfCharge;

    public void Hit()
    {
        // With no charges left, the call ends quietly instead of asking for a charge that isn't
        // there.
        if (cueChargesModel.IsConsumableCharge() && !_isFreeOfCharge && cueChargesModel.GetCurrentChargesCount() > 0)
            consumeChargeController.ConsumeCharge();
    }

    public void SetHitFreeOfCharge(bool value) => _isFreeOfCharge = value;
}
