/*
 * Lets code poll for a stop without being able to request one.
 */
namespace Common.CancellationToken;

public interface ICancellationToken
{
    bool IsCancellationRequested();
}
