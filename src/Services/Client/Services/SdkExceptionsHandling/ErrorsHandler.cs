/*
 * Moves exceptions out of the repositories of outside services into one stored dictionary, where
 * they wait under new ids. A repository's event leads to OnExceptionAdded, which empties the
 * repositories and saves; a reader takes the entries with Get and hands their ids to Remove, which
 * saves again. The dictionary in memory is the working copy: storage is read just once, in the
 * constructor, and written after each change.
 */
using Client.Services.LocalStorage;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Storage;

namespace Client.Services.SdkExceptionsHandling;

using Guid = QuarnMobile.Guid.Guid;

public interface IError
{
    string id { get; }
    int buildNumber { get; }
    ExceptionInfo exceptionInfo { get; }
}

public interface IModel
{
    bool hasErrors { get; }

    IError[] Get();
}

public interface IController
{
    void Remove(IEnumerable<string> ids);
}

/// <summary>Keeps the failures of outside services until they have been sent to the server.</summary>
public sealed class ErrorsHandler : IModel, IController
{
    private readonly Storage _storage;
    private readonly ILogger _logger;
    private readonly int _buildNumber;
    private readonly IErrorsRepository[] _errorsRepositories;
    private readonly Dictionary<string, SdkExceptionStorageContext> _exceptions;

    public ErrorsHandler(Storage storage, ILogger logger, int buildNumber, params IErrorsRepository[] errorsRepositories)
    {
        (_storage, _logger, _buildNumber, _errorsRepositories) = (storage, logger, buildNumber, errorsRepositories);
        // Entries of an earlier run are loaded before the events are subscribed to, so new
        // exceptions join them instead of replacing them.
        _exceptions = storage.Read(Schema.exceptions, null) ?? [];
        foreach (var repository in errorsRepositories)
            repository.events.onExceptionAdded += OnExceptionAdded;
    }

    public IModel model => this;
    public IController controller => this;
    public bool hasErrors => _exceptions.Count > 0;

    /// <summary>
    /// The result is a new array, so a caller can remove ids while going through it. The build
    /// number is the one stored with the entry, which may be older than the running build.
    /// </summary>
    public IError[] Get() => [.. _exceptions.Select(entry => new Error(entry.Key, entry.Value.buildNumber, entry.Value.exceptionInfo!))];

    public void Remove(IEnumerable<string> ids)
    {
        // An id that isn't there is passed over, and one save follows the whole batch.
        foreach (var id in ids)
            _exceptions.Remove(id);
        Save();
    }

    /// <summary>The repositories outlive a restart.</summary>
    public void Deinitialize()
    {
        foreach (var repository in _errorsRepositories)
            repository.events.onExceptionAdded -= OnExceptionAdded;
    }

    private void OnExceptionAdded()
    {
        // The event doesn't say which repository raised it, so all of them are drained.
        foreach (var error in _errorsRepositories.SelectMany(repository => repository.consumer.Consume()))
        {
            _logger.Log(Severity.Error, new LogData(error.exception));
            // Set before ExceptionInfo is made, so that its constructor gets the exception with
            // the time already attached.
            error.exception.Data["ClientUtc"] = error.utc;
            _exceptions[Guid.Generate()] = new SdkExceptionStorageContext
            {
                buildNumber = _buildNumber,
                exceptionInfo = new ExceptionInfo(error.exception, ExceptionInfo.ReportStackTraceLength)
            };
        }
        Save();
    }

    private void Save()
    {
        // With nothing left the key itself is removed, and the next start then begins with an
        // empty dictionary.
        if (hasErrors)
            _storage.Write(Schema.exceptions, _exceptions);
        else
            _storage.Remove(Schema.exceptions);
    }

    private sealed record Error(string id, int buildNumber, ExceptionInfo exceptionInfo) : IError;
}
