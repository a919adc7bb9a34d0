namespace QuarnMobile.Network.Transport;

/// <summary>The server is full.</summary>
public sealed class MaxConnectionsCountReachedException : Exception;
