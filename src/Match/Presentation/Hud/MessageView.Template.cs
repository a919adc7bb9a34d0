/*
 * Builds the nodes of a message and binds the fields that Show, Hide and Play work with. Each
 * animation name gets its own clip on _skeleton, which moves the shade, the words and the mark
 * together. The early send-off uses a separate clip on the alpha of _content, so it can run over a
 * message animation without both writing the same value. Play calls Arrange before it starts an
 * animation, because the places depend on the number of lines.
 */
using Art.Table.Hud;
using Art.Theme;
using Orvex;
using SkelmoAnimationsLibrary;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Hud;

partial class MessageView
{
    private const float TitleSize = 66;
    private const float ComingTime = .26f;
    private const float GoingTime = .22f;
    private const float Rise = 14;
    private const float SecondLine = -47;
    private const float BelowTitle = -28;
    private const float AboveWindow = 600;

    private MessageMarkPicture _mark;

    protected override Node Build()
    {
        var words = Box(
            Box().At(Anchor.Center).Name("Mark").As(out _mark),
            Text("", TextStyle.display with { size = TitleSize }).Style(Centered).At(Anchor.Center).Size(1300, 90).As(out _title),
            Text("", TextStyle.strong with { size = 28, face = "OpenSans-SemiBold" }).Style(Centered).At(Anchor.Center).Size(1300, 44)
                .As(out _description),
            New(out _balls).At(Anchor.Center, 0, SecondLine),
            more?.At(Anchor.Center, 0, BelowTitle).Pivot(.5f, 1));
        var root = Box(
            Box(
                Box().At(Anchor.Center).Name("Shade").As(out _shade),
                Confetti(out _confetti).At(Anchor.Center, 0, AboveWindow),
                words.At(Anchor.Center))
            .As(out _content).At(Anchor.Center).As(out _fadeAnimation).Style(ClickThrough))
        .As(out _skeleton);

        _mark.look = look;
        _title.shadow = _description.shadow = Color.Hex(0x00100C, .55f);
        // Time 0 is fully opaque, so the rewind in Hide makes the content ready for the next
        // message.
        _fadeAnimation.Clip(GoingTime).Track(alpha => _content.alpha = alpha, 1, 0, ease: Ease.Linear);
        // Show waits until the animation has finished, so these lengths are also how long a
        // message stays when nothing sends it off.
        AddAnimation(CoreMessages.YourTurn, 1.2f);
        AddAnimation(CoreMessages.YourTurnGlove, 1.2f);
        AddAnimation(CoreMessages.OpponentsTurn, 1.2f);
        AddAnimation(CoreMessages.OpponentsTurnGlove, 1.2f);
        AddAnimation(CoreMessages.Fall, 1.8f);
        AddAnimation(CoreMessages.Info, 1.8f);
        AddAnimation(CoreMessages.Row, 1.2f);
        AddAnimation(CoreMessages.Victory, 3);
        return root;

        // With a length of 1.2 the alpha rises until .26, holds until .98 and is back at 0 at 1.2.
        // A length under .48, the sum of ComingTime and GoingTime, would put the curve's keys out
        // of order.
        void AddAnimation(AnimationName name, float length) => _skeleton.Add(name.value, length)
            .Track(alpha =>
            {
                _shade.color = Color.White.WithAlpha(alpha);
                words.alpha = alpha;
            }, new Curve((0, 0), (ComingTime, 1), (length - GoingTime, 1), (length, 0)))
            .Track(way => words.rect.anchoredPosition = new(0, way), -Rise, 0, 0, ComingTime, Ease.Out)
            .Track(progress => _mark.progress = progress, 0, 1, 0, ComingTime, Ease.Out);
    }

    private void Arrange(bool hasSecondLine)
    {
        var size = hasSecondLine ? MessageShade.tallSize : MessageShade.size;
        _shade.sprite = new MessageShade().ToSprite(size.Width, size.Height);
        // Has to follow the new sprite, since the size is taken from it.
        _shade.SetNativeSize();
        // A second line lifts mark and title alike by 18, from 49 to 67 and from -1 to 17, so they
        // stay 50 apart.
        _mark.rect.anchoredPosition = new(0, hasSecondLine ? 67 : 49);
        _title.rect.anchoredPosition = new(0, hasSecondLine ? 17 : -1);
        _description.rect.anchoredPosition = new(0, SecondLine);
    }
}
