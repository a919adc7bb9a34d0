/*
 * Names the animations of the map, the boat and the three chests, and the events on the boat's way
 * at which it comes to a chest.
 */
namespace SkelmoAnimationsLibrary;

/// <summary>The numbered ones are events on the path of the boat.</summary>
public static class PveTreasureIslandEvent
{
    public static readonly AnimationName MapIdle = new("MapIdle");
    public static readonly AnimationName MapStart = new("MapStart");
    public static readonly AnimationName BoatIdle = new("BoatIdle");
    public static readonly AnimationName BoatPath = new("BoatPath");
    /// <summary>
    /// Its value goes to the helpers as an eventName together with BoatPath; GetEventTime then
    /// gives the moment on the path that belongs to the brown chest.
    /// </summary>
    public static readonly AnimationName BoatPathBrownChest = new("1");
    public static readonly AnimationName BoatPathGreenChest = new("2");
    public static readonly AnimationName BoatPathRedChest = new("3");
    public static readonly AnimationName BrownChestGlow = new("BrownChestGlow");
    public static readonly AnimationName BrownChestOpen = new("BrownChestOpen");
    /// <summary>
    /// Klik is the text that gets looked up, for all three chests, though the members say Click.
    /// </summary>
    public static readonly AnimationName BrownChestClick = new("BrownChestKlik");
    public static readonly AnimationName GreenChestGlow = new("GreenChestGlow");
    public static readonly AnimationName GreenChestOpen = new("GreenChestOpen");
    public static readonly AnimationName GreenChestClick = new("GreenChestKlik");
    public static readonly AnimationName RedChestGlow = new("RedChestGlow");
    public static readonly AnimationName RedChestOpen = new("RedChestOpen");
    public static readonly AnimationName RedChestClick = new("RedChestKlik");
}
