namespace QuarnMobile.Network.Transport;

/// <summary>The server speaks a newer version of the protocol.</summary>
public sealed class ClientIsOlderException : Exception;
