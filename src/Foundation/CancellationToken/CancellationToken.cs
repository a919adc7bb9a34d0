namespace Common.CancellationToken;

public interface ICancellationToken
{
    bool IsCancellationRequested();
}

/// <summary>Cancelled by its own request or as soon as one of its sources is.</summary>
public class CancellationToken(params ICancellationToken[] cancellationTokens) : ICancellationToken
{
    private bool _needCancel;

    public void CancelRequest() => _needCancel = true;

    public virtual bool IsCancellationRequested() =>
        _needCancel || cancellationTokens.Any(token => token.IsCancellationRequested());
}
