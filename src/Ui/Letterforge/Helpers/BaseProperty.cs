namespace QuarnMobile.Letterforge.Helpers;

/// <summary>A name that tags in texts use.</summary>
public abstract class BaseProperty(string value)
{
    public string value { get; } = value;
}

public sealed class SpriteName(string value) : BaseProperty(value);

public sealed class GradientName(string value) : BaseProperty(value);

public sealed class StyleName(string value) : BaseProperty(value);
