/*
 * Takes note of a shot, and switches whether shots cost a charge.
 */
namespace Common.Core.Pool8Match.Participant.HitApplier;

public interface IHitController
{
    void Hit();

    void SetHitFreeOfCharge(bool value);
}
