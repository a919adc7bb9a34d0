using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using QuarnMobile.FileSystemDriver;

namespace Common.SignIn;

public enum SignInProvider { Facebook, Apple }

/// <summary>
/// What the local sign-in gives a player to show to the local server. Both read the same key from the data folder,
/// so only who can read that folder can sign in.
/// </summary>
public sealed class SignInTokens(string dataFolder, TimeProvider clock)
{
    private const int KeyLength = 32;
    private static readonly TimeSpan _lifetime = TimeSpan.FromMinutes(10);

    private byte[] key => field ??= ReadOrCreateKey(Path.Combine(dataFolder, "sign-in.key"));

    /// <param name="name">The profile's.</param>
    public string Issue(SignInProvider provider, string userId, string name) =>
        Write(provider, userId, (clock.GetUtcNow() + _lifetime).ToUnixTimeSeconds(), Encode(name));

    /// <summary>The name in a valid token.</summary>
    public static string ReadName(string token) => Encoding.UTF8.GetString(Convert.FromHexString(token.Split('.')[3]));

    /// <summary>Whether the token was issued for this user of this provider and has not run out.</summary>
    public bool IsValid(string? token, SignInProvider provider, string? userId) => ReadExpiry(token, provider, userId) > clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Whether it was valid once.</summary>
    public bool HasExpired(string? token, SignInProvider provider, string? userId) => ReadExpiry(token, provider, userId) <= clock.GetUtcNow().ToUnixTimeSeconds();

    private long? ReadExpiry(string? token, SignInProvider provider, string? userId) =>
        userId != null
        && token?.Split('.') is [_, _, var expiryText, var name, _]
        && long.TryParse(expiryText, CultureInfo.InvariantCulture, out var expiry)
        && CryptographicOperations.FixedTimeEquals(Bytes(token), Bytes(Write(provider, userId, expiry, name)))
            ? expiry
            : null;

    private string Write(SignInProvider provider, string userId, long expiry, string encodedName)
    {
        var claims = string.Create(CultureInfo.InvariantCulture, $"{provider}.{Encode(userId)}.{expiry}.{encodedName}");
        return $"{claims}.{Convert.ToHexString(HMACSHA256.HashData(key, Bytes(claims)))}";
    }

    private static string Encode(string text) => Convert.ToHexString(Bytes(text));

    private static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(text);

    private static byte[] ReadOrCreateKey(string path)
    {
        // game and server may both be first: the key that reaches its place first stays
        if (!File.Exists(path))
            PrivateFile.WriteIfAbsent(path, RandomNumberGenerator.GetBytes(KeyLength));
        var key = File.ReadAllBytes(path);
        return key.Length == KeyLength ? key : throw new InvalidDataException($"The sign-in key {path} is damaged; delete it to get a new one");
    }
}
