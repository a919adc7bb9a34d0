namespace SkelmoAnimationsLibrary;

/// <summary>Some name an event within an animation.</summary>
public static class ClubUnlock
{
    public static readonly AnimationName Unlock = new("unlock");
    public static readonly AnimationName UnlockFlashVfxEvent = new("UnlockFlash");
}
