/*
 * Names where a recharge was requested, with fixed explicit numbers.
 */
namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public enum RechargePlaces
{
    AdvicePopup = 0,
    Equipment = 1,
}
