namespace QuarnMobile.Network.Application;

/// <summary>A server by name, or by address, before the name is resolved.</summary>
public sealed class Host(string name, ushort port) : IEquatable<Host>
{
    public readonly string name = name;
    public readonly ushort port = port;

    public static bool operator ==(Host? left, Host? right) => left?.Equals(right) ?? right is null;

    public static bool operator !=(Host? left, Host? right) => !(left == right);

    public bool Equals(Host? other) => other is not null && name == other.name && port == other.port;

    public override bool Equals(object? obj) => Equals(obj as Host);

    public override int GetHashCode() => HashCode.Combine(name, port);

    public override string ToString() => $"{name}:{port}";
}
