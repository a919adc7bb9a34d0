namespace SkelmoAnimationsLibrary;

public static class BallDragAnimations
{
    public static readonly AnimationName StartDrag = new("HandIn");
    public static readonly AnimationName InDrag = new("HandHold");
    public static readonly AnimationName EndDrag = new("HandOut");
    public static readonly AnimationName IntroSeparator = new("Pause");
}
