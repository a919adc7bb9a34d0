/*
 * Announces what the server is about to do: a band counts down to its stop, and a dialog tells of
 * a redirect. The band holds one text for a stop with redirect and one without, and Prepare and
 * ShowExample both go through Refresh, which picks the text and starts the timer. The dialog has
 * fixed content and only exposes its OK click.
 */
using Art.Theme;
using Client.Ui.Views;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>Stays over every screen until the server stops, so it is a slim band in the lower margin that takes no click.</summary>
[Original("Prefabs/Menus/ServerDelayedStopMenu")]
public sealed class ServerDelayedStopMenu : BaseMenu, IMenu<ServerDelayedStopMenu.Context>
{
    private TimerWidget _timerWidget;
    private SceneObject _stopWithRedirectGo;
    private SceneObject _stopWithoutRedirectGo;

    public void Prepare(Context context) => Refresh(context.timeLeftProvider, context.isStopWithRedirect);

    /// <summary>
    /// Can also be called on a band already prepared, to change its time or kind. The two flags are
    /// opposites, so exactly one of the texts is active.
    /// </summary>
    public void Refresh(IDynamicDataProvider<TimeSpan> timeLeftProvider, bool isStopWithRedirect)
    {
        _stopWithRedirectGo.SetActive(isStopWithRedirect);
        _stopWithoutRedirectGo.SetActive(!isStopWithRedirect);
        _timerWidget.Launch(timeLeftProvider);
    }

    public override void ShowExample()
    {
        // 275 seconds are 4 minutes and 35 seconds, so minutes and seconds are both in use.
        Refresh(new ConstantDataProvider<TimeSpan>(TimeSpan.FromSeconds(275)), false);
        base.ShowExample();
    }

    protected override Node Build() => FadingOverlay(
        Price(
                Text("ServerStopWithRedirect", SmallNumber).As(out _stopWithRedirectGo),
                Text("ServerStopWithoutRedirect", SmallNumber).As(out _stopWithoutRedirectGo),
                New(out _timerWidget))
            .Height(36).At(Anchor.Bottom).Style(ClickThrough));

    public sealed class Context
    {
        /// <summary>
        /// Handed on to the timer widget as a provider, so this menu does not update the time
        /// itself.
        /// </summary>
        public required IDynamicDataProvider<TimeSpan> timeLeftProvider;

        /// <summary>The players move on to another server.</summary>
        public bool isStopWithRedirect;
    }
}

[Original("Prefabs/Menus/ForceServerRedirectMenu")]
public sealed class ForceServerRedirectMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _okClickRegistrator;

    /// <summary>
    /// The menu starts no redirect; that is left to the listener.
    /// </summary>
    public IUiInputClickRegistrator okClickRegistrator => _okClickRegistrator;

    public void Prepare() { }

    protected override Node Build() => Notice(Palette.fern, "signpost", "ServerRedirectTitle",
        Text("ServerRedirectText", Message),
        Buttons(Button(Start, "NoticeOk").As(out _okClickRegistrator)));
}
