using System.Collections;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Orvex;

namespace Client.Core.Dialogs;

/// <summary>
/// The buttons around a table. While the action of one runs, the others don't answer. For a player who closes the window, open
/// dialogs make way for the question about giving up.
/// </summary>
/// <param name="screen">That the buttons stand on.</param>
/// <param name="listActions">The token closes their dialogs.</param>
public sealed class TableButtons(SceneObject screen, Func<ICancellationToken, Builder> listActions, Func<ICancellationToken, IEnumerator> askToGiveUp)
{
    private CancellationToken _dialogsClosed = new();
    private bool _isAsking;

    public IEnumerator Process(ICancellationToken cancellationToken)
    {
        screen.GetOrAdd<CloseGuard>().ask = Ask;
        while (!cancellationToken.IsCancellationRequested())
        {
            _dialogsClosed = new(cancellationToken);
            yield return _isAsking ? askToGiveUp(_dialogsClosed) : listActions(_dialogsClosed).Build().LoopProcess(_dialogsClosed);
            _isAsking = !_isAsking;
        }
    }

    private bool Ask()
    {
        if (_isAsking || _dialogsClosed.IsCancellationRequested())
            return false;
        _dialogsClosed.CancelRequest();
        return true;
    }
}
