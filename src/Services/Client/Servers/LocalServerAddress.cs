using QuarnMobile.Network.Application;

namespace Common;

/// <summary>Where the server of a data folder listens.</summary>
/// <param name="host">For logins.</param>
/// <param name="webUrl">With its scheme and without a closing slash.</param>
public sealed record LocalServerAddress(Host host, string webUrl);
