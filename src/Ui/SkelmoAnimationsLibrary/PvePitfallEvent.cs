/*
 * Names the slots and animations of the pitfall event for code that fills the slots and plays the
 * animations. An avatar has two entries that belong together, a slot and an animation whose text
 * is the slot's with _inside added. The Jump and LocationIdle animations have no slot of their own
 * here.
 */
namespace SkelmoAnimationsLibrary;

/// <summary>The slots carry the avatars of the members.</summary>
public static class PvePitfallEvent
{
    /// <summary>
    /// The texts count jumps and falls in one row, so jump 1 is 02 because fall 1 has 01, and jump
    /// 2 is 04 because fall 2 has 03.
    /// </summary>
    public const string AvatarJump1Slot = "Avatar02";
    public const string AvatarJump2Slot = "Avatar04";
    public const string AvatarJump3Slot = "Avatar05";
    public const string AvatarJump4Slot = "Avatar06";
    public const string AvatarJump5Slot = "Avatar08";
    public const string AvatarJump6Slot = "Avatar09";
    public const string AvatarJump7Slot = "Avatar11";
    public const string AvatarFalling1Slot = "Avatar01Falling";
    public const string AvatarFalling2Slot = "Avatar03Falling";
    public const string AvatarFalling3Slot = "Avatar07Falling";
    public const string AvatarFalling4Slot = "Avatar10Falling";

    public static readonly AnimationName LocationIdle = new("LocationLoopAnimation");
    public static readonly AnimationName RewardClick = new("GoldTap");
    /// <summary>
    /// There are eight of these but seven avatar jumps, so Jump8 has no AvatarJump partner.
    /// </summary>
    public static readonly AnimationName Jump1 = new("Jump1");
    public static readonly AnimationName Jump2 = new("Jump2");
    public static readonly AnimationName Jump3 = new("Jump3");
    public static readonly AnimationName Jump4 = new("Jump4");
    public static readonly AnimationName Jump5 = new("Jump5");
    public static readonly AnimationName Jump6 = new("Jump6");
    public static readonly AnimationName Jump7 = new("Jump7");
    public static readonly AnimationName Jump8 = new("Jump8");
    /// <summary>
    /// Goes with AvatarJump1Slot; the pairs hold by member number, not by the number in the text.
    /// </summary>
    public static readonly AnimationName AvatarJump1 = new("Avatar02_inside");
    public static readonly AnimationName AvatarJump2 = new("Avatar04_inside");
    public static readonly AnimationName AvatarJump3 = new("Avatar05_inside");
    public static readonly AnimationName AvatarJump4 = new("Avatar06_inside");
    public static readonly AnimationName AvatarJump5 = new("Avatar08_inside");
    public static readonly AnimationName AvatarJump6 = new("Avatar09_inside");
    public static readonly AnimationName AvatarJump7 = new("Avatar11_inside");
    public static readonly AnimationName AvatarFalling1 = new("Avatar01Falling_inside");
    public static readonly AnimationName AvatarFalling2 = new("Avatar03Falling_inside");
    public static readonly AnimationName AvatarFalling3 = new("Avatar07Falling_inside");
    public static readonly AnimationName AvatarFalling4 = new("Avatar10Falling_inside");
}
