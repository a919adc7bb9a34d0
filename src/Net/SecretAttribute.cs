namespace QuarnMobile.Network;

/// <summary>The protocol carries tokens, receipts or passwords, so its arguments stay out of every report.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class SecretAttribute : Attribute;
