/*
 * Draws two buttons of the lobby's dock and switches their look with a context object whose type
 * carries the state. The events widget builds three variants in one place and activates the one
 * that matches; the socials widget builds a single button and toggles its padlock. Build assigns
 * the private fields through out arguments, so it has to run before Refresh, Prepare or the click
 * properties are used.
 */
using Client.Ui.ToolTips;
using Common.Ui.Buttons;
using Orvex;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;

namespace Client.Ui.MainMenu
{
    /// <summary>The way to the events; without a context it shows nothing.</summary>
    public sealed class EventsLobbyWidget : KelvoBehavior
    {
        private UiInputClickRegistrator _availableClickRegistrator;
        private UiInputClickRegistrator _disabledToolTipClickRegistrator;
        private UiInputClickRegistrator _onboardingClickRegistrator;
        private UntitledToolTipSetup _disabledToolTipSetup;

        public IClickRegistrator clickRegistrator => _availableClickRegistrator;
        public IClickRegistrator disabledToolTipClickRegistrator => _disabledToolTipClickRegistrator;
        public IClickRegistrator onboardingClickRegistrator => _onboardingClickRegistrator;
        public UntitledToolTipSetup disabledToolTipSetup => _disabledToolTipSetup;

        /// <summary>
        /// Compares the context with three sealed types, so at most one variant is active: an
        /// OnboardingContext shows the third button and hides the other two, and null matches none.
        /// </summary>
        public void Refresh(IContext? context)
        {
            _availableClickRegistrator.sceneObject.SetActive(context is ActivateContext);
            _disabledToolTipClickRegistrator.sceneObject.SetActive(context is DisabledContext);
            _onboardingClickRegistrator.sceneObject.SetActive(context is OnboardingContext);
        }

        /// <summary>
        /// Separate buttons let a listener tell the state from the registrator that was clicked,
        /// though the two padlocked ones look alike. The tooltip hangs on the stack and is shared
        /// by the three.
        /// </summary>
        protected override Node Build() => Stack(
                DockButton("compass", "LobbyEvents").As(out _availableClickRegistrator),
                DockButton("compass", "LobbyEvents", Padlock()).As(out _disabledToolTipClickRegistrator),
                DockButton("compass", "LobbyEvents", Padlock()).As(out _onboardingClickRegistrator))
            .Size(DockButtonWidth, DockButtonHeight).WithToolTip(Direction.Up, "LobbyEventsToolTip", out _disabledToolTipSetup);

        public interface IContext;

        public sealed record DisabledContext : IContext;

        public sealed record ActivateContext : IContext;

        public sealed record OnboardingContext : IContext;
    }
}

namespace Client.Ui.Socials
{
    public sealed class SocialsLobbyButtonWidget : KelvoBehavior
    {
        private SceneObject _lockedPanel;
        private UiInputClickRegistrator _clickRegistrator;
        private UntitledToolTipSetup _unavailableToolTipSetup;

        public IClickRegistrator clickRegistrator => _clickRegistrator;
        public UntitledToolTipSetup unavailableToolTipSetup => _unavailableToolTipSetup;

        /// <summary>
        /// The same registrator serves both states, so a click handler can't learn from it whether
        /// the padlock is on.
        /// </summary>
        public void Prepare(IContext context) => _lockedPanel.SetActive(context is InactiveContext);

        protected override Node Build() => DockButton("friends", "LobbySocials", Padlock().As(out _lockedPanel))
            .As(out _clickRegistrator).WithToolTip(Direction.Up, "LobbySocialsToolTip", out _unavailableToolTipSetup);

        public interface IContext;

        public sealed record ActiveContext : IContext;

        public sealed record InactiveContext : IContext;
    }
}
