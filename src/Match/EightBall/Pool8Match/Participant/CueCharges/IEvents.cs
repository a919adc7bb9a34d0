/*
 * Tells listeners about refills and the auto charge-up switch; using a charge has no event.
 */
namespace Common.Core.Pool8Match.Participant.CueCharges;

public interface IEvents
{
    event Action? onChargeUp;
    event Action? onAutoChargeUpChanged;
}
