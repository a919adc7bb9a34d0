using Art.Table.Hud;
using Art.Theme;
using Client.Core.Messages;
using Orvex;
using SkelmoAnimationsLibrary;
using static Client.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class StreakMessageWidget
{
    private const float Length = 1.2f;
    private const float ComingTime = .26f;
    private const float GoingTime = .22f;
    private const float Rise = 14;

    protected override Node Build()
    {
        var shade = Box().At(Anchor.Center).Size(MessageShade.size.Width, MessageShade.size.Height).On(new MessageShade()).Style(Untouchable);
        var words = Box(
            Box().At(Anchor.Center, 0, 49).As(out MessageMarkPicture mark).Style(Untouchable),
            Pattern("BallsInARow", TextStyle.display with { size = 66 }, out _descriptionLocalization).Style(Centered).At(Anchor.Center).Size(1300, 90));
        var message = Box(Box().Fill().With<TouchArea>(), shade, words).Fill().As(out _skeleton);
        mark.look = MessageLook.Success;
        _skeleton.Add(CoreMessages.Row.value, Length)
            .Track(value => shade.alpha = words.alpha = value, (0, 0), (ComingTime, 1), (Length - GoingTime, 1), (Length, 0))
            .Track(value => words.rect.anchoredPosition = new(0, value), -Rise, 0, 0, ComingTime, Ease.Out)
            .Track(value => mark.progress = value, 0, 1, 0, ComingTime, Ease.Out);
        return Clickable(Box(message).Fill()).As(out _skipClickRegistrator)
            .With<ClipPlayer>(player => player.Add("Skip", GoingTime).Track(value => message.alpha = value, 1, 0, ease: Ease.Linear))
            .As(out _animationController);
    }
}
