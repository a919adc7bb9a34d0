/*
 * Lets a caller use up one charge without access to refilling.
 */
namespace Common.Core.Pool8Match.Participant.CueCharges;

public interface IConsumeChargeController
{
    void ConsumeCharge();
}
