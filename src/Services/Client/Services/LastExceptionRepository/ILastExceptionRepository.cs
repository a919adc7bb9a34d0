namespace Client.Services.LastExceptionRepository;

/// <summary>The failure that ended a session, kept for the next start.</summary>
public interface ILastExceptionRepository
{
    bool hasLastException { get; }
    bool isCurrentSessionException { get; }

    void Set(DateTime utc, Exception exception);
}
