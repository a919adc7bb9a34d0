/*
 * Plays the pocket-calling lesson in its own view. Callers hide it with Prepare, then run the
 * enumerator from Show, which takes no cancellation token.
 */
using System.Collections;
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>Teaches the player to call pockets.</summary>
public sealed class CallingPocketTutorialMessageWidget : KelvoBehavior
{
    private MessageView _view;

    public enum CallingType
    {
        Ball8 = 0,
        All = 1,
    }

    public void Prepare() => _view.Hide();

    public IEnumerator Show(CallingType callingType) => _view.Show(Announcements.CallPocket(callingType));

    protected override Node Build() => Box(New(() => new MessageView(MessageLook.Turn), out _view));
}
