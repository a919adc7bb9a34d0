namespace QuarnMobile.Network;

/// <summary>All procedures of the protocol are sent once, without an answer.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class UnreliableAttribute : Attribute;
