/*
 * Names the kinds of flying effects; their numbers must match FlyingWidgetType, because
 * ActiveFlyingWidgetsHolder casts one to the other.
 */
namespace Common.FlyingEffects;

/// <summary>What flies to its counter.</summary>
public enum FlyingEffectType
{
    SoftChips = 0,
    Hard = 1,
    ClubPoints = 2,
    CuesProgressionPoints = 3,
    Comet = 4,
    AddAttempt = 5,
    RemoveAttempt = 6,
    PveEventLikes = 7,
    PveEventShipWheel = 8,
    Comet2 = 9,
}
