namespace Orvex;

/// <summary>Offers a component's template as a resource under this path.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OriginalAttribute(string path) : Attribute
{
    public string path { get; } = path;
}
