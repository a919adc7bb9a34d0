/*
 * Keeps one failure in storage with two flags, needWatch and needSend, until both are cleared. Set
 * and SetUnknown replace the kept failure and save it. SetWatched and SetSent clear one flag each,
 * in either order, and Save removes the record once both are clear. The constructor reads it back
 * in a new run, so an unseen or unsent failure outlasts a restart.
 */
using Client.Services.LocalStorage;
using QuarnMobile.Exceptions;
using QuarnMobile.Storage;

namespace Client.Services.LastExceptionRepository;

/// <summary>
/// Decides for Set whether the failure also goes to the server; SetUnknown doesn't ask.
/// </summary>
public interface IExceptionsFilter
{
    bool NeedSendException(Exception? exception);
}

public interface ILastExceptionRepository
{
    bool hasLastException { get; }
    bool isCurrentSessionException { get; }

    void Set(DateTime utc, Exception exception);
}

/// <summary>The failure that ended a run, kept until the player has seen it and the server has got it.</summary>
public sealed class LastExceptionRepository : ILastExceptionRepository
{
    private readonly Storage _storage;
    private readonly int _buildNumber;
    private readonly IExceptionsFilter _exceptionsFilter;
    private LastExceptionStorageContext? _lastExceptionStorageContext;

    public LastExceptionRepository(Storage storage, int buildNumber, IExceptionsFilter exceptionsFilter)
    {
        (_storage, _buildNumber, _exceptionsFilter) = (storage, buildNumber, exceptionsFilter);
        _lastExceptionStorageContext = storage.Read(Schema.lastException, null);
        // A stored record with both flags clear has served its purpose, and Save removes it.
        if (isSettled)
            Save();
    }

    public bool hasLastException => _lastExceptionStorageContext != null;
    /// <summary>
    /// Set by a failure in this run, not by one read from storage.
    /// </summary>
    public bool isCurrentSessionException { get; private set; }
    public bool needWatch => last.needWatch;
    public bool needSend => last.needSend;
    public int exceptionBuildNumber => last.buildNumber;
    public ExceptionInfo exceptionInfo => last.exceptionInfo!;

    /// <summary>Only in the run that failed; later ones find its class in <see cref="exceptionInfo"/>.</summary>
    public Exception? original => last.original;

    /// <summary>
    /// Callers must check hasLastException first: the members that go through here throw when there
    /// is no record, which is also the case once it is settled.
    /// </summary>
    private LastExceptionStorageContext last => _lastExceptionStorageContext ?? throw new InvalidOperationException("There is no last exception");
    /// <summary>
    /// False when there is no record at all.
    /// </summary>
    private bool isSettled => _lastExceptionStorageContext is { needWatch: false, needSend: false };

    public void Set(DateTime utc, Exception exception) =>
        SetInternal(utc, new ExceptionInfo(exception, ExceptionInfo.ReportStackTraceLength), _exceptionsFilter.NeedSendException(exception), exception);

    public void SetUnknown(DateTime utc, string message, string stackTrace) =>
        SetInternal(utc, new ExceptionInfo(message, stackTrace, ExceptionInfo.ReportStackTraceLength), needSend: true, original: null);

    public void SetSent()
    {
        last.needSend = false;
        Save();
    }

    public void SetWatched()
    {
        last.needWatch = false;
        Save();
    }

    private void SetInternal(DateTime utc, ExceptionInfo info, bool needSend, Exception? original)
    {
        info.SetDataPair("ClientUtc", utc);
        _lastExceptionStorageContext = new LastExceptionStorageContext
        {
            needWatch = true,
            needSend = needSend,
            buildNumber = _buildNumber,
            exceptionInfo = info,
            original = original
        };
        Save();
        isCurrentSessionException = true;
    }

    private void Save()
    {
        // When the filter answered no, needSend starts as false and SetWatched alone leads here.
        if (isSettled)
        {
            _lastExceptionStorageContext = null;
            _storage.Remove(Schema.lastException);
        }
        else
        {
            _storage.Write(Schema.lastException, last);
        }
    }
}
