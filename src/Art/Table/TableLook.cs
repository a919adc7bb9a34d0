using System.Numerics;

namespace Art.Table;

/// <summary>What a table is made of.</summary>
public sealed record TableLook(Cloth cloth, Timber rails)
{
    public static readonly TableLook classic = new(Cloth.classic, Timber.walnut);
}

/// <summary>The wood of the rails, by the colours of its grain.</summary>
public sealed record Timber(uint darkRgb, uint brightRgb)
{
    public static readonly Timber walnut = new(0x43281C, 0x774A31);
    public static readonly Timber ebony = new(0x1E1917, 0x453A34);
    public static readonly Timber ash = new(0x7A5E40, 0xAF8A60);
    public static readonly Timber mahogany = new(0x4A1819, 0x78302E);
    public static readonly Timber blackLacquer = new(0x171C26, 0x38414F);
    public static readonly Timber gildedOak = new(0x553B10, 0x906924);

    internal Vector3 dark { get; } = LinearLight.Of(darkRgb);
    internal Vector3 bright { get; } = LinearLight.Of(brightRgb);
}
