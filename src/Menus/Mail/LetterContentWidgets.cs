using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Mail.Letters;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Mail;

/// <summary>An open letter, below the picture of its kind.</summary>
public abstract class BaseLetterContentWidget : KelvoBehavior
{
    private TitleImageWidget _titleImageWidget;

    public TitleImageWidget titleImageWidget => _titleImageWidget;

    protected Node Letter(params Node?[] content) => Column([New(out _titleImageWidget), .. content]).Stretch().Spacing(Space.Row).Align(Anchor.Top);
}

public abstract class BaseLetterContentWidget<T> : BaseLetterContentWidget where T : BaseLetterView
{
    public virtual void Fill(T letter) => titleImageWidget.Fill(letter.titleView);
}

public sealed class TitleImageWidget : KelvoBehavior
{
    private Surface _ground;
    private Image _titleImage;

    public void Fill(TitleView title)
    {
        _ground.picture = new PictureField((SKColor)title.color, false, Corner.Row);
        _titleImage.sprite = title.sprite;
    }

    protected override Node Build()
        => Box(Box().Fill(Space.Snug).With<Image>(image => image.keepsAspect = true).As(out _titleImage)).Height(150).As(out _ground);
}

/// <summary>A letter with goods to take.</summary>
[Original("Prefabs/Widgets/Mail/GoodAccrualLetterContentWidget")]
public sealed class GoodAccrualLetterContentWidget : BaseLetterContentWidget<GoodAccrualLetterView>, IExample
{
    private SummaryWidget _summaryWidget;
    private Text _messageText;
    private Text _timeText;
    private UiInputClickRegistrator _consumeClickRegistrator;

    public SummaryWidget summaryWidget => _summaryWidget;
    public IClickRegistrator consumeClickRegistrator => _consumeClickRegistrator;

    public override void Fill(GoodAccrualLetterView letter)
    {
        base.Fill(letter);
        _messageText.text = letter.message;
        _timeText.text = TimeHelpers.FormatShort(letter.receivedUtc!.Value);
        _consumeClickRegistrator.sceneObject.SetActive(!letter.goodConsumed);
        foreach (var container in _summaryWidget.Fill(letter.goodViews, false))
            container.SetCollected(letter.goodConsumed);
    }

    public void ShowExample() => Fill(new()
    {
        titleView = new() { sprite = Art.Icons.Icons.Sprite("gift"), color = Palette.petrol.ToColor() }, message = "Welcome to the club! Here is something to get you started.",
        receivedUtc = new DateTime(2026, 5, 14), goodViews = [GoodExamples.promised[0], GoodExamples.lootBox],
    });

    protected override Node Build() => Letter(
            Text("", Body).As(out _messageText),
            Row(New(static () => new SummaryWidget(.8f), out _summaryWidget)),
            Row(Text("", Small).As(out _timeText), Spacer(), Button(Receive, "LetterClaim").As(out _consumeClickRegistrator)))
        .Width(800).Fit(false);
}
