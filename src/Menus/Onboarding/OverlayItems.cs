using Art.Theme;
using Client.Ui.ToolTips;
using Common.Core.Ui.Tutorial.Character;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.TutorialOverlay
{
    /// <summary>Presses again and again on what it follows.</summary>
    public sealed class HelperHand : PreparableSelfPositionActualizeWidget
    {
        private const float Size = 150;
        private const float PressSeconds = 1.1f;
        private const float Lift = 30;
        private const float Tilt = 28;

        private RectTransform _arm;

        protected override Node Build()
        {
            var hand = Image(new PointingHand().ToSprite(Size, Size)).Size(Size, Size).At(Anchor.Top);
            return Box(Box(hand).Size(0, 0).At(Anchor.Center).As(out _arm)).Size(0, 0).Style(ClickThrough)
                .With<ClipPlayer>(player => player.Add("press", PressSeconds).Loop().Track(
                    away => hand.rect.anchoredPosition = new(0, -away), (0, Lift), (PressSeconds * .4f, 0), (PressSeconds * .55f, 0), (PressSeconds, Lift)));
        }

        // at the window's lower edge it comes from above, and stops short so that the thing can still be seen
        protected override void OnLateUpdate()
        {
            if (rect.parent is not RectTransform overlay)
                return;
            var isFromAbove = rect.localPosition.Y < Size - overlay.size.Y / 2;
            _arm.localEulerAngles = new(0, 0, isFromAbove ? 180 - Tilt : Tilt);
            _arm.anchoredPosition = isFromAbove ? new(Lift / 2, 1.5f * Lift) : default;
        }
    }

    /// <summary>A sentence on paper that points at what it follows, and stays inside the window.</summary>
    /// <param name="isBelow">Stands under its mark, not over it.</param>
    public sealed class TutorialHint(string textKey, bool isBelow = false) : PreparableSelfPositionActualizeWidget
    {
        private const float Width = 480;
        private const float Gap = 34;

        private Node _paper;

        protected override Node Build()
        {
            _paper = Column(Text(textKey, Message).Style(Centered)).On(new ToolTip(above: isBelow), true).Padding(Space.Cards).Width(Width).Fit(false)
                .At(isBelow ? Anchor.Top : Anchor.Bottom, 0, isBelow ? -Gap : Gap).With<Popping>();
            return Box(_paper).Size(0, 0).Style(ClickThrough);
        }

        protected override void OnLateUpdate()
        {
            if (rect.parent is not RectTransform overlay)
                return;
            var room = (overlay.size.X - Width) / 2 - Space.Cards;
            var shift = Math.Clamp(rect.localPosition.X, -room, room) - rect.localPosition.X;
            if (shift == _paper.rect.anchoredPosition.X)
                return;
            _paper.rect.anchoredPosition = _paper.rect.anchoredPosition with { X = shift };
            _paper.On(new ToolTip(.5f - shift / Width, isBelow), true);
        }
    }

    /// <summary>A sentence on paper beside a card, which is too tall for one above it. It takes the side that has more room.</summary>
    public sealed class SideHint(string textKey) : PreparableSelfPositionActualizeWidget
    {
        private const float Width = 420;

        private RectTransform _paper;
        private RectTransform _leftArrow;
        private RectTransform _rightArrow;

        protected override Node Build()
        {
            mode = Mode.RectTransform;
            var text = Column(Text(textKey, Message).Style(Centered)).Padding(Space.Cards).Width(Width).Fit(false);
            var paper = Stack(text, ToolTipWidget.Arrow(Anchor.Left, 90).As(out _leftArrow), ToolTipWidget.Arrow(Anchor.Right, -90).As(out _rightArrow)).On(new Bubble(), true);
            return Box(paper.At(Anchor.Center).With<Popping>().As(out _paper)).Size(0, 0).Style(ClickThrough);
        }

        protected override void OnLateUpdate()
        {
            var isLeft = rect.localPosition.X > 0;
            _paper.anchoredPosition = new(((rect.size.X + Width) / 2 + Space.Margin) * (isLeft ? -1 : 1), 0);
            _leftArrow.sceneObject.SetActive(!isLeft);
            _rightArrow.sceneObject.SetActive(isLeft);
        }
    }
}

namespace Client.Ui.MainMenu
{
    /// <summary>A word from the host over the darkened lobby.</summary>
    public sealed class FirstMatchDialogWidget : KelvoBehavior
    {
        private UiInputClickRegistrator _nextButtonClickRegistrator;
        private PingPongAnimationController _contentPingPongAnimationController;
        private TutorialCharacterWidget _character;

        public IClickRegistrator nextButtonClickRegistrator => _nextButtonClickRegistrator;
        public PingPongAnimationController contentPingPongAnimationController => _contentPingPongAnimationController;

        protected override Node Build() => Tutorial.CharacterMenu.Speech(
            out _character, out _contentPingPongAnimationController, "OnboardingLobbyTitle", Text("OnboardingLobbyText", Message),
            BigButton(Start, "OnboardingContinue").Style(Closes).As(out _nextButtonClickRegistrator));

        protected override void OnEnabled() => _character.ShowCharacter(TutorialCharacterWidget.AnimationType.IdlePoseOne);
    }
}
