namespace LocalServer;

/// <summary>A file keeps the server from starting. It has been left as it was.</summary>
public sealed class StartException(string file, Exception cause) : Exception($"{file}: {cause.Message}", cause);
