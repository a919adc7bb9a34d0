namespace Art.Theme;

public static class Space
{
    public const float Tiny = 4;
    public const float Small = 8;
    public const float Snug = 12;
    public const float Row = 16;
    public const float Cards = 24;
    public const float Padding = 32;
    public const float Margin = 40;
    public const float Wide = 64;
}
