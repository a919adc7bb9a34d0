/*
 * Names a loot box's animations together with the events that mark moments within them.
 */
namespace SkelmoAnimationsLibrary;

/// <summary>Some name an event within an animation.</summary>
public static class LootBoxAnimations
{
    public static readonly AnimationName Open = new("open");
    public static readonly AnimationName IdleOpen = new("IdleOpen");
    public static readonly AnimationName Drop = new("Drop");
    public static readonly AnimationName IdleClosed = new("IdleClosed");
    public static readonly AnimationName Wait = new("Wait");
    public static readonly AnimationName Card = new("Card");
    /// <summary>
    /// Shares its text with Card, yet it is a separate object that names an event rather than an
    /// animation.
    /// </summary>
    public static readonly AnimationName OpenVfxEvent = new("Card");
    public static readonly AnimationName JumpVfxEvent = new("Land");
}
