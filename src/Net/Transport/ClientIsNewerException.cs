namespace QuarnMobile.Network.Transport;

/// <summary>The server speaks an older version of the protocol.</summary>
public sealed class ClientIsNewerException : Exception;
