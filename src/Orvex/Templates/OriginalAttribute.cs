namespace Orvex;

/// Offers a component's template as a resource under this path.
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OriginalAttribute(string path) : Attribute
{
    public string path { get; } = path;
}
