namespace Orvex;

/// <summary>Offers a component's template as a resource under this path.</summary>
/// <param name="variants">So many originals, at the path followed by 01, 02 and so on; the constructor takes their index.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class OriginalAttribute(string path, int variants = 0) : Attribute
{
    public string path { get; } = path;
    public int variants { get; } = variants;
}
