using Microsoft.Data.Sqlite;
using QuarnMobile.FileSystemDriver;

namespace LocalServer;

/// <summary>The one SQLite file. What is interpolated into a statement becomes a parameter, never a part of its text.</summary>
public sealed class Database : IDisposable
{
    private readonly SqliteConnection _connection;
    private SqliteTransaction? _transaction;

    internal Database(string path)
    {
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            // SQLite gives its other files the rights of this one
            if (!File.Exists(path))
                PrivateFile.WriteIfAbsent(path, []);
            _connection.Open();
            if (Query<string>($"PRAGMA quick_check") is not ["ok"] and var faults)
                throw new InvalidDataException(string.Join("; ", faults));
            Execute($"PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA secure_delete = ON");
        }
        catch (Exception exception) when (exception is SqliteException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            _connection.Dispose();
            throw new StartException(path, exception);
        }
    }

    /// <returns>The number of rows changed.</returns>
    public int Execute(FormattableString statement)
    {
        using var command = Prepare(statement);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first column of every row.</summary>
    public List<T> Query<T>(FormattableString statement)
    {
        using var command = Prepare(statement);
        using var reader = command.ExecuteReader();
        var values = new List<T>();
        while (reader.Read())
            values.Add(reader.GetFieldValue<T>(0));
        return values;
    }

    public void Dispose() => _connection.Dispose();

    internal void Begin() => _transaction = _connection.BeginTransaction(deferred: true);

    internal void Commit()
    {
        _transaction!.Commit();
        _transaction = null;
    }

    internal void RollBack()
    {
        _transaction?.Dispose();
        _transaction = null;
    }

    private SqliteCommand Prepare(FormattableString statement)
    {
        var command = _connection.CreateCommand();
        object[] names = [.. statement.GetArguments().Select((value, i) => command.Parameters.AddWithValue($"@p{i}", value ?? DBNull.Value).ParameterName)];
        command.CommandText = string.Format(null, statement.Format, names);
        return command;
    }
}
