/*
 * Lists, grouped by feature, the names by which code asks for animations, events and slots. The
 * texts have to match the animation data exactly, capitals included, since GetEventTime compares
 * clips and events with ==. An animation is passed to the helpers as the object, but an event by
 * its value, because they take event names as strings. A member's own name may differ from its
 * text, and some do.
 */
using QuarnMobile.SkelmoAnimation.Helpers;

namespace SkelmoAnimationsLibrary;

/// <summary>
/// Has no equality of its own, so two objects with the same text are still unequal; compare their
/// values instead.
/// </summary>
public sealed class AnimationName(string value) : IAnimationName
{
    public string value { get; } = value;
}

public static class BallDragAnimations
{
    /// <summary>
    /// The three texts are the stages of one drag: the hand comes in, holds and goes out.
    /// </summary>
    public static readonly AnimationName StartDrag = new("HandIn");
    public static readonly AnimationName InDrag = new("HandHold");
    public static readonly AnimationName EndDrag = new("HandOut");

    /// <summary>The event within the hand's arrival at which it waits for the ball to be taken.</summary>
    public static readonly AnimationName IntroSeparator = new("Pause");
}

/// <summary>Some name an event within an animation.</summary>
public static class ClubUnlock
{
    /// <summary>
    /// Lower case, unlike the event below, and a lookup by == minds the difference.
    /// </summary>
    public static readonly AnimationName Unlock = new("unlock");
    public static readonly AnimationName UnlockFlashVfxEvent = new("UnlockFlash");
}

public static class CoreMessages
{
    /// <summary>
    /// Each side's turn has a plain animation and a separate one with Glove, so the caller has to
    /// choose between them.
    /// </summary>
    public static readonly AnimationName YourTurn = new("YourTurn");
    public static readonly AnimationName YourTurnGlove = new("YourTurnGlove");
    public static readonly AnimationName OpponentsTurn = new("OpponentsTurn");
    public static readonly AnimationName OpponentsTurnGlove = new("OpponentsTurnGlove");
    /// <summary>
    /// The member says Fall, but the animation it asks for is Foul.
    /// </summary>
    public static readonly AnimationName Fall = new("Foul");
    public static readonly AnimationName Row = new("Row");
    public static readonly AnimationName Info = new("Info");
    public static readonly AnimationName Victory = new("Victory");
}

/// <summary>Some name an event within an animation.</summary>
public static class LootBoxAnimations
{
    /// <summary>
    /// Lower case, unlike the other texts of this class.
    /// </summary>
    public static readonly AnimationName Open = new("open");
    public static readonly AnimationName IdleOpen = new("IdleOpen");
    public static readonly AnimationName Drop = new("Drop");
    public static readonly AnimationName IdleClosed = new("IdleClosed");
    public static readonly AnimationName Wait = new("Wait");
    public static readonly AnimationName Card = new("Card");
    /// <summary>
    /// Has the same text as Card but names an event, so its value belongs in an eventName argument,
    /// while Card is passed as the animation.
    /// </summary>
    public static readonly AnimationName OpenVfxEvent = new("Card");
    public static readonly AnimationName JumpVfxEvent = new("Land");
}

/// <summary>The slots carry the avatars of the members.</summary>
public static class PvePitfallEvent
{
    /// <summary>
    /// The numbers in the texts run through jumps and falls together, from 01 to 11, so they aren't
    /// the members' numbers: jump 3 has Avatar05 and fall 3 has Avatar07.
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
    /// These run to 8 while the AvatarJump members end at 7, so a loop over one row can't take its
    /// bounds from the other.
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
    /// Each text is that of the matching slot with _inside added: AvatarJump1Slot is Avatar02, and
    /// this is Avatar02_inside. If one of the pair changes, the other has to follow.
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

/// <summary>The numbered ones are events on the path of the boat.</summary>
public static class PveTreasureIslandEvent
{
    public static readonly AnimationName MapIdle = new("MapIdle");
    public static readonly AnimationName MapStart = new("MapStart");
    public static readonly AnimationName BoatIdle = new("BoatIdle");
    public static readonly AnimationName BoatPath = new("BoatPath");
    /// <summary>
    /// The text 1 is the name of an event, not a time or a track index. RewindToEvent with BoatPath
    /// and this value shows the path as it is at that event.
    /// </summary>
    public static readonly AnimationName BoatPathBrownChest = new("1");
    public static readonly AnimationName BoatPathGreenChest = new("2");
    public static readonly AnimationName BoatPathRedChest = new("3");
    /// <summary>
    /// Each chest has the same three animations, Glow, Open and Click, told apart by the colour in
    /// front.
    /// </summary>
    public static readonly AnimationName BrownChestGlow = new("BrownChestGlow");
    public static readonly AnimationName BrownChestOpen = new("BrownChestOpen");
    /// <summary>
    /// The text has Klik where the member has Click, and the lookup goes by the text.
    /// </summary>
    public static readonly AnimationName BrownChestClick = new("BrownChestKlik");
    public static readonly AnimationName GreenChestGlow = new("GreenChestGlow");
    public static readonly AnimationName GreenChestOpen = new("GreenChestOpen");
    public static readonly AnimationName GreenChestClick = new("GreenChestKlik");
    public static readonly AnimationName RedChestGlow = new("RedChestGlow");
    public static readonly AnimationName RedChestOpen = new("RedChestOpen");
    public static readonly AnimationName RedChestClick = new("RedChestKlik");
}
