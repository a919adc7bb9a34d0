/*
 * Holds the login token, the base for ExistingAccount's further data.
 */
namespace Common.PlayerAuthorization;

public class Account
{
    public required string loginToken;
}
