/*
 * Names the animations with which a consumable's clock comes in, turns and goes out.
 */
namespace SkelmoAnimationsLibrary.Pve.Core;

public static class ConsumableClock
{
    public static readonly AnimationName In = new("In");
    public static readonly AnimationName Out = new("Out");
    public static readonly AnimationName Rotate = new("Rotate");
}
