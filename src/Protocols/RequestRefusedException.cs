using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player;

/// <summary>The refusal of every feature that has none of its own.</summary>
public sealed class RequestRefusedException(string reason) : SoftProtocolException(reason);
