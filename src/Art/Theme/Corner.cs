namespace Art.Theme;

/// <summary>An inner corner is the outer one minus the inset.</summary>
public static class Corner
{
    public const float Ribbon = 12;
    public const float Price = 16;
    public const float Hollow = 20;
    public const float Row = 24;
    public const float Card = 28;
    public const float LargeCard = 36;
    public const float Dialog = 40;

    public static float Button(float height) => MathF.Min(24, height * 0.34f);
}
