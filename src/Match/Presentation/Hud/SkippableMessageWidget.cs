using System.Collections;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using static Orvex.Nodes;

namespace Common.Core.Hud;

/// <summary>A message in the middle of the table that the next press sends off.</summary>
public abstract class SkippableMessageWidget(MessageLook look) : KelvoBehavior
{
    private MessageView _view;

    /// <summary>Whoever shows the message cancels its token when this was clicked.</summary>
    public IUiInputClickRegistrator skipClickRegistrator => field ??= new AnyPressRegistrator(engine.pointer);

    public void Prepare() => _view.Hide();

    /// <param name="message">What it says and how long.</param>
    /// <param name="cancellationToken">Sends it off as soon as it could be read.</param>
    /// <param name="asyncOperation">Finished when it has gone.</param>
    protected IEnumerator Show(MessageContent message, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
    {
        yield return _view.Show(message, cancellationToken);
        asyncOperation.SetFinished();
    }

    /// <summary>Stands below the title.</summary>
    protected virtual Node? BuildMore() => null;

    protected override Node Build() => Box(New(() => new MessageView(look, BuildMore()), out _view));
}
