using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>The last message of a match for its winner.</summary>
public sealed class WinnerMessageWidget : KelvoBehavior
{
    private MessageView _view;
    private Procedure? _animation;

    public bool isAnimating => _animation is { isRunning: true };

    public IUiInputClickRegistrator skipClickRegistrator => field ??= new AnyPressRegistrator(engine.pointer);

    public void Prepare() => _view.Hide();

    public void StartAnimation(bool hasOpponentLeft = false)
    {
        if (isAnimating)
            throw new InvalidOperationException("Animation is in process");
        _animation = StartProcedure(_view.Show(Announcements.Victory(hasOpponentLeft)));
    }

    /// <summary>Not before it could be read.</summary>
    public bool CanStopAnimation() => _view.canStop;

    /// <summary>The message stays as it is: the match ends behind it.</summary>
    public void StopAnimation()
    {
        if (!isAnimating)
            return;
        _animation!.Stop();
        _view.Stop();
    }

    protected override Node Build() => Box(New(() => new MessageView(MessageLook.Success), out _view));
}
