namespace SkelmoAnimationsLibrary;

public static class BallDragAnimations
{
    public static readonly AnimationName StartDrag = new("HandIn");
    public static readonly AnimationName InDrag = new("HandHold");
    public static readonly AnimationName EndDrag = new("HandOut");

    /// <summary>The event within the hand's arrival at which it waits for the ball to be taken.</summary>
    public static readonly AnimationName IntroSeparator = new("Pause");
}
