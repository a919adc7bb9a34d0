using System.Collections;
using Client.Core.Messages;
using Common.Core.Visualizers.Table;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using static Client.Core.Messages.PoolCallingPocketMessage;

namespace Client.Core.Tutorials;

/// <summary>Explains how a pocket is called, then lights up all pockets until one has been.</summary>
public sealed class CallingPocketTutorials : KelvoBehavior
{
    private Billiard8Pool _billiard8Pool = null!;
    private Billiard _billiard = null!;
    private Table _table = null!;
    private Procedure? _hintShowProcess;

    protected override void OnCreated()
    {
        _billiard8Pool = Billiard8Pool.instance;
        _billiard = Billiard.instance;
        _table = _billiard.table;
    }

    protected override void OnEnabled()
    {
        _table.pockets.SetTutorialHighlightActive(false);
        _billiard8Pool.onCalling8BallPocketTutorialShow += ShowCalling8Ball;
        _billiard8Pool.onCallingAllBallsPocketTutorialShow += ShowCallingAllBalls;
    }

    protected override void OnDisabled()
    {
        _billiard8Pool.onCalling8BallPocketTutorialShow -= ShowCalling8Ball;
        _billiard8Pool.onCallingAllBallsPocketTutorialShow -= ShowCallingAllBalls;
    }

    private void ShowCalling8Ball() => Show(CallingType.Ball8);

    private void ShowCallingAllBalls() => Show(CallingType.All);

    private void Show(CallingType callingType)
    {
        if (_hintShowProcess != null)
            throw new InvalidOperationException("Hint Show Coroutine already in process");
        _hintShowProcess = StartProcedure(Explain(callingType));
    }

    private IEnumerator Explain(CallingType callingType)
    {
        _billiard.controlStateEvents.onControlStateChanged += OnControlStateChanged;
        yield return _billiard.coreMessages.FireMessage(new PoolCallingPocketMessage(callingType)).WaitFinishedProcess();
        _table.pockets.SetTutorialHighlightActive(true);
    }

    private void OnControlStateChanged()
    {
        _billiard.controlStateEvents.onControlStateChanged -= OnControlStateChanged;
        _table.pockets.SetTutorialHighlightActive(false);
        _hintShowProcess?.Stop();
        _hintShowProcess = null;
    }
}
