namespace QuarnMobile.Network.Application;

/// <summary>The procedure goes out as a call of its own, never inside a batch.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class NoBatchRpcAllowed : Attribute;
