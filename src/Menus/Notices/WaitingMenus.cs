/*
 * Covers the game while it waits, either for a connection or for an ad. ReconnectingMenu runs by
 * itself: three balls hop in turn on looping clips. AdAwaitingMenu builds an idle clip and an
 * error clip on one controller, and Prepare sets the idle one to its start. Which clip plays after
 * that, and for how long, is decided by the user of its public properties.
 */
using Art.Theme;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui
{
    /// <summary>Keeps the player's hands off the game while it has no answer.</summary>
    [Original("Prefabs/Menus/ReconnectingMenu")]
    public sealed class ReconnectingMenu : BaseMenu, IMenu
    {
        private const float HopSeconds = .5f;
        private const float HopHeight = 36;
        private const float BallSize = 76;

        public void Prepare() { }

        protected override Node Build() => FadingOverlay(Veil(), Panel(
            Row([.. Enumerable.Range(1, 3).Select(HoppingBall)]).Spacing(Space.Row),
            Text("Reconnecting", Title)).Spacing(Space.Padding).Padding(Space.Wide).At(Anchor.Center));

        /// <summary>
        /// The clip lasts .5 × 2.4 = 1.2 seconds. Balls 1, 2 and 3 start at .15, .3 and .45 and
        /// land at .65, .8 and .95, so all rest for the last .25 seconds before the loop starts
        /// over. A longer hop or delay must still fit into the clip.
        /// </summary>
        private static Node HoppingBall(int number)
        {
            // Only this inner box moves; the outer one of the same size keeps its place in the
            // row.
            var ball = Box().On(BallMark.Pool(number)).At(Anchor.Center).Size(BallSize, BallSize);
            // 4 × share × (1 − share) is a parabola, 0 at both ends and 1 in the middle: a share
            // of .25 lifts the ball by 27, and .5 by the full 36.
            return Box(ball).Size(BallSize, BallSize).With<ClipPlayer>(player => player.Add("hop", HopSeconds * 2.4f).Loop().Track(
                share => ball.rect.anchoredPosition = new(0, 4 * share * (1 - share) * HopHeight),
                0, 1, number * .15f, number * .15f + HopSeconds, Ease.Linear));
        }
    }
}

namespace Client.Ui.Error
{
    /// <summary>Its flow rocks the picture to and fro while an ad loads, and plays the error if none came.</summary>
    [Original("Prefabs/Menus/Error/AdAwaitingMenu")]
    public sealed class AdAwaitingMenu : BaseMenu, IMenu
    {
        private PingPongAnimationController _animationController;

        public PingPongAnimationController animationController => _animationController;
        public Clip showErrorTextAnimationClip { get; private set; }
        public Clip adIconIdleAnimationClip { get; private set; }
        public int awaitingCycles => 5;

        /// <summary>
        /// Needs the clip that Build creates. The clip is set before the time, so that the time
        /// applies to it.
        /// </summary>
        public void Prepare()
        {
            _animationController.SetAnimationClip(adIconIdleAnimationClip);
            _animationController.SetNormalizedTimeWithStop(0);
        }

        protected override Node Build()
        {
            var root = FadingOverlay(Veil(), Panel(
                    Stack(Icon("waiting ad", 240).As(out Node waitingIcon), Icon("no signal", 240).As(out Node errorIcon)),
                    Stack(Text("AdAwaiting", Title).As(out Node waitingText), Text("AdAwaitingFailed", Title).As(out Node errorText)))
                .Spacing(Space.Cards).Padding(Space.Wide).At(Anchor.Center).As(out _animationController));
            // The track from 0 to 0 keeps the waiting side in view while this clip is posed, and
            // so undoes what the error clip has left behind.
            adIconIdleAnimationClip = _animationController.Clip(.6f, "idle")
                .Track(ShowError, 0, 0)
                .Track(degrees => waitingIcon.Turn(degrees), -5, 5);
            // The change is over after .25 seconds, and the error stays for the other 1.55.
            showErrorTextAnimationClip = _animationController.Clip(1.8f, "error").Track(ShowError, 0, 1, 0, .25f);
            // Poses the menu before any clip has run; otherwise both pictures and both texts would
            // be seen at once.
            ShowError(0);
            return root;

            // The two sides add up to 1, so a share of .25 leaves the waiting side at .75.
            void ShowError(float share)
            {
                waitingIcon.alpha = waitingText.alpha = 1 - share;
                errorIcon.alpha = errorText.alpha = share;
            }
        }
    }
}
