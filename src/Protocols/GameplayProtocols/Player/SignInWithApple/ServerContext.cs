/*
 * Holds the attached Apple user id, null when there is none.
 */
namespace Common.GameplayProtocols.Player.SignInWithApple;

public sealed class ServerContext
{
    public string? userId;
}
