/*
 * Loads accounts from the database when they are first asked for and keeps them in memory by
 * public id. Lookups by login token or identity find a public id first and then go through Find.
 * Within a transaction, Touch collects the accounts that take part, Save writes their documents,
 * and EndTransaction passes the outcome to each and empties the lists for the next one.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Common.SignIn;

namespace LocalServer;

/// <summary>All accounts, and the tokens and outside identities that lead to them.</summary>
public sealed class Accounts
{
    private const string EmptyDocument = "{}";

    private readonly Server _server;
    private readonly Database _database;
    /// <summary>
    /// Grows as accounts are found; only the rollback of a creation takes one out again.
    /// </summary>
    private readonly Dictionary<string, Account> _loaded = [];
    private readonly List<Account> _touched = [];
    private readonly List<Account> _created = [];
    private bool _hasErased;

    internal Accounts(Server server)
    {
        (_server, _database) = (server, server.database);
        _database.Execute($"""
            CREATE TABLE IF NOT EXISTS accounts (public_id TEXT PRIMARY KEY, document TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS login_tokens (hash BLOB PRIMARY KEY, public_id TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS identities (provider TEXT, user_id TEXT, public_id TEXT NOT NULL, PRIMARY KEY (provider, user_id));
            """);
    }

    /// <summary>The oldest first, without those that are damaged on disk.</summary>
    public IEnumerable<Account> all => _database.Query<string>($"SELECT public_id FROM accounts ORDER BY rowid").Select(TryFind).OfType<Account>();

    /// <summary>
    /// A new list, so sessions may start or end while a caller goes through it.
    /// </summary>
    public IReadOnlyList<Account> connected => [.. _loaded.Values.Where(account => account.isConnected)];

    /// <summary>
    /// 64 hex digits, so 32 random bytes.
    /// </summary>
    public static string CreateToken() => RandomNumberGenerator.GetHexString(64, lowercase: true);

    public Account? Find(string publicId)
    {
        // Queries only for an account not in memory yet. If its document can't be parsed, the
        // constructor throws before the assignment, so nothing half-made stays in _loaded.
        if (!_loaded.ContainsKey(publicId) && _database.Query<string>($"SELECT document FROM accounts WHERE public_id = {publicId}") is [var json])
            _loaded[publicId] = new Account(_server, publicId, json);
        return _loaded.GetValueOrDefault(publicId);
    }

    public Account? FindByLoginToken(string token) => FindBy($"SELECT public_id FROM login_tokens WHERE hash = {Hash(token)}");

    public Account? FindByIdentity(SignInProvider provider, string userId) =>
        FindBy($"SELECT public_id FROM identities WHERE provider = {provider.ToString()} AND user_id = {userId}");

    public string? FindIdentity(Account account, SignInProvider provider) =>
        _database.Query<string>($"SELECT user_id FROM identities WHERE provider = {provider.ToString()} AND public_id = {account.publicId}").FirstOrDefault();

    public Account Create(string publicId)
    {
        _server.RequireTransaction();
        _database.Execute($"INSERT INTO accounts VALUES ({publicId}, {EmptyDocument})");
        // Find reads the new row back and so puts the account into _loaded, which is why a
        // rollback has to remove it there.
        var account = Find(publicId)!;
        _created.Add(account);
        return account;
    }

    /// <summary>A further token; the earlier ones stay good. Only its hash is kept.</summary>
    public string IssueLoginToken(Account account)
    {
        var token = CreateToken();
        _database.Execute($"INSERT INTO login_tokens VALUES ({Hash(token)}, {account.publicId})");
        return token;
    }

    /// <summary>
    /// The provider and user id are the primary key, so binding the same pair a second time fails.
    /// </summary>
    public void BindIdentity(Account account, SignInProvider provider, string userId) =>
        _database.Execute($"INSERT INTO identities VALUES ({provider.ToString()}, {userId}, {account.publicId})");

    /// <summary>Leaves only its public id and the hashes of its login tokens.</summary>
    internal void Erase(Account account)
    {
        account.document.Erase();
        _database.Execute($"DELETE FROM identities WHERE public_id = {account.publicId}");
        // Only noted here, as the log can be truncated only once the erasure is committed;
        // EndTransaction does it.
        _hasErased = true;
    }

    internal void Touch(Account account)
    {
        _server.RequireTransaction();
        // Keeps each account once, so it is written once and leaves the transaction once.
        if (!_touched.Contains(account))
            _touched.Add(account);
    }

    internal void Save()
    {
        // No further account may be touched during this loop, as that would change the list under
        // it.
        foreach (var account in _touched)
        {
            // A null leaves the row as it is. A push or a disconnect alone also touches an
            // account.
            if (account.document.Write() is { } json)
                _database.Execute($"UPDATE accounts SET document = {json} WHERE public_id = {account.publicId}");
        }
    }

    internal void EndTransaction(bool isCommitted)
    {
        // On a commit this also sends the pushes to the clients, so it must not run before the
        // outcome is known.
        _touched.ForEach(account => account.LeaveTransaction(isCommitted));
        _touched.Clear();
        // The rows of these accounts are gone. Left in memory, Find would still return them and
        // Register would refuse their ids as taken.
        if (!isCommitted)
            _created.ForEach(account => _loaded.Remove(account.publicId));
        _created.Clear();
        // the log still holds the pages as they were
        if (_hasErased && isCommitted)
            _database.Execute($"PRAGMA wal_checkpoint(TRUNCATE)");
        _hasErased = false;
    }

    private Account? TryFind(string publicId)
    {
        // Lets the walk through all accounts go on past a document that isn't valid JSON; other
        // failures still reach the caller.
        try
        {
            return Find(publicId);
        }
        catch (JsonException exception)
        {
            _server.Report(new InvalidDataException($"The account {publicId} is damaged", exception));
            return null;
        }
    }

    /// <summary>
    /// Unsalted, so that the same token gives the same hash and can be looked up by it.
    /// </summary>
    private static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));

    private Account? FindBy(FormattableString query) => _database.Query<string>(query) is [var publicId] ? Find(publicId) : null;
}
