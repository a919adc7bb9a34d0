namespace QuarnMobile.Letterforge.Helpers;

public static class SpriteNames
{
    public static readonly SpriteName Soft = new("Soft");
    public static readonly SpriteName Hard = new("Hard");
    public static readonly SpriteName Locked = new("Locked");
    public static readonly SpriteName LockedBig = new("LockedBig");
    public static readonly SpriteName Rating = new("Rating");
}
