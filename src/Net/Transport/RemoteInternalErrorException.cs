namespace QuarnMobile.Network.Transport;

/// <summary>The other side failed.</summary>
public sealed class RemoteInternalErrorException : Exception;
