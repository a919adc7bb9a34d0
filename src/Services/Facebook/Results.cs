/*
 * Defines how a Facebook request can end: a login result with its user id and token, or one of the
 * exceptions.
 */
namespace QuarnMobile.Facebook;

public abstract class BaseLoginResult(string userId, string token)
{
    public string userId { get; } = userId;
    public string token { get; } = token;
}

public sealed class OAuthLoginResult(string userId, string token) : BaseLoginResult(userId, token);

public sealed class OpenIdLoginResult(string userId, string token) : BaseLoginResult(userId, token);

public sealed class RequestTimeoutException : Exception;

public sealed class RequestCancelledException : Exception;

public sealed class RequestErrorException(string error) : Exception("Facebook: " + error);

public sealed class InvalidTransitionException : Exception
{
    /// <summary>
    /// The states go into Data and not into the message, so the message is the same for each
    /// refused transition.
    /// </summary>
    internal InvalidTransitionException(InternalState currentState, InternalState targetState) : base("Facebook invalid state transition")
    {
        Data["CurrentState"] = currentState;
        Data["TargetState"] = targetState;
    }
}
