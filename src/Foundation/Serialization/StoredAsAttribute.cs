namespace QuarnMobile.Serialization;

/// <summary>The name that the class had when accounts were first stored with it. So it can be renamed and they still load.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StoredAsAttribute(string name) : Attribute
{
    public string name { get; } = name;
}
