namespace QuarnMobile.Network.Transport;

/// <summary>The connection ended and nobody said why.</summary>
public sealed class UnknownDisconnectException : Exception;
